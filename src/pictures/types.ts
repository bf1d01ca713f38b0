import type { ComponentProps, ComponentType } from 'react';
import type { Svg } from 'react-native-svg';

/** The library's own name for these is missing from its types for the browser. */
export type DrawingProps = ComponentProps<typeof Svg>;

/** A vector picture: `default` draws it in the width and height that it is given. */
export type Drawing = { readonly default: ComponentType<DrawingProps> };

/** A picture file of the app: a resource number on phones, an address with its size in the browser. */
export type Bitmap = number | { uri: string; width: number; height: number };

export type Picture = Drawing | Bitmap;

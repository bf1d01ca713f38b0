import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** A vector picture: `default` draws it in the width and height that it is given. */
export type Drawing = { readonly default: ComponentType<SvgProps> };

/** A picture file of the app: a resource number on phones, an address with its size in the browser. */
export type Bitmap = number | { uri: string; width: number; height: number };

export type Picture = Drawing | Bitmap;

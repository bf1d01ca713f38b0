import { Image, type ImageProps } from 'expo-image';

/** Where iOS inverts all colours, a photo stays one. */
export const Picture = (props: ImageProps) => <Image accessibilityIgnoresInvertColors {...props} />;

import { useState } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import type { Bitmap } from '../../pictures/types';
import { Picture } from '../../platform/picture';
import { isLocalAddress, pictureAddress } from './pictureAddress';

/** How a picture fills its box. */
export const ResizeMode = { Cover: 'cover', Contain: 'contain', Stretch: 'stretch' } as const;
export type ResizeMode = (typeof ResizeMode)[keyof typeof ResizeMode];

interface Props {
  /** A picture of the app, an address, or a path on the file base. */
  source?: Bitmap | string | null;
  /** A single style with an aspect ratio decides the size that is asked for. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  /** Told of a picture of the app or the phone that can't be shown. */
  onError?: () => void;
}

/** Soon at first, and then after ever longer pauses, up to a minute: it may be gone for good, or only behind a tunnel. */
const retryIn = (failures: number) => 2000 * 2 ** Math.min(failures, 5);

/** A picture in a box that the style describes. One that doesn't come is asked for again. */
export function FetchImage({ source, style, resizeMode = ResizeMode.Cover, onError }: Props) {
  const [failed, setFailed] = useState({ source, times: 0 });
  if (!source) return null;
  // A recycled row has not failed with its next picture yet.
  const failures = failed.source === source ? failed.times : 0;
  const isRemote = typeof source === 'string' && !isLocalAddress(source) && Number.isNaN(Number(source));
  const { aspectRatio } = Array.isArray(style) ? {} : (StyleSheet.flatten(style) ?? {});
  return (
    <Picture
      key={failures}
      source={isRemote ? pictureAddress(source, Number(aspectRatio) || 1) : appPicture(source)}
      // A recycled row must not show the picture of the row it was before.
      recyclingKey={typeof source === 'string' ? source : null}
      contentFit={resizeMode === ResizeMode.Stretch ? 'fill' : resizeMode}
      onError={isRemote ? () => setTimeout(setFailed, retryIn(failures), { source, times: failures + 1 }) : onError}
      style={style}
    />
  );
}

/** A picture of the app may be named by its resource number as a text. */
const appPicture = (source: Bitmap | string) => (Number(source) > 0 ? Number(source) : source);

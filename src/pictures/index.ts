import { bitmap, isBitmap } from './bitmap';
import { drawing as drawingOf } from './drawing';
import type { BitmapName, DrawingName } from './names';
import type { Bitmap, Drawing, Picture } from './types';

export type { Bitmap, BitmapName, Drawing, DrawingName, Picture };
export type PictureName = DrawingName | BitmapName;

/** The same as `picture`, for the first view: what files there are is not looked up. */
export const drawing = (name: DrawingName): Drawing => drawingOf(name);

/** A picture of the app by its name. Its module runs when the name is first asked for. */
export function picture(name: DrawingName): Drawing;
export function picture(name: BitmapName): Bitmap;
export function picture(name: PictureName): Picture;
export function picture(name: PictureName): Picture {
  return isBitmap(name) ? bitmap(name) : drawingOf(name);
}

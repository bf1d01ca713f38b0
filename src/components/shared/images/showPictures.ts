import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { storedAddress } from '../../core/pictureAddress';

/** Shows stored pictures over the whole screen, beginning with one of them. */
export const showPictures = (pictures: readonly { url: string }[], index = 0) =>
  RootViewManager.showImageSlideView({
    index,
    imageUrlList: pictures.map(({ url }) => ({ url: storedAddress(url) })),
  });

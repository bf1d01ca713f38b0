export { ImagePager } from './ImagePager';

import { Platform } from 'react-native';

import { AndroidPager } from './AndroidPager';
import { IosPager } from './IosPager';

/** Pages one above the other, each as large as the pager. */
export const VerticalPager = Platform.OS === 'ios' ? IosPager : AndroidPager;

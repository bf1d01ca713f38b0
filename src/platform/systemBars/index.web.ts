import { recorded } from '../record';
import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  setStatusBarHidden: (hidden) => recorded('systemBars', 'setStatusBarHidden', hidden),
  setNavigationBarHidden: (hidden) => recorded('systemBars', 'setNavigationBarHidden', hidden),
  paintNavigationBar: (colour) => recorded('systemBars', 'paintNavigationBar', colour),
};

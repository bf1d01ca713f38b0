export interface SystemBars {
  setStatusBarHidden(hidden: boolean): void;
  /** Android's bar with the back button; iOS has none. */
  setNavigationBarHidden(hidden: boolean): void;
  /** Android lets the screen shine through the bar, so this only sets buttons that show on that colour. */
  paintNavigationBar(colour: 'white' | 'black'): void;
}

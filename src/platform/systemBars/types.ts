export interface SystemBars {
  setStatusBarHidden(hidden: boolean): void;
  /** Android's bar with the back button; iOS has none. */
  setNavigationBarHidden(hidden: boolean): void;
  /** Dark buttons. Android lets the app shine through the bar, so its colour is that of the screen behind. */
  lightenNavigationBar(): void;
}

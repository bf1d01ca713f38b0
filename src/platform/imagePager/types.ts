export interface ImagePagerProps {
  /** The addresses of the pictures. */
  uris: readonly string[];
  firstIndex: number;
  onIndexChange: (index: number) => void;
  /** A picture that is not zoomed was pulled or flung down; told once. */
  onPullDown: () => void;
}

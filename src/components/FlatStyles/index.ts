/** The oldest look, in which surveys and the quick overlays are drawn. */
export { colorStyles, textStyles, viewStyles } from './styles';
export { SubTitleBar, TitleBar } from './TitleBar';

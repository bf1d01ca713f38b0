/** The oldest look, in which surveys, some settings of a space and the quick overlays are drawn. */
export { CourseEnableSwitchRow, QuorvelSwitch } from './CourseEnableSwitchRow';
export { LineInput } from './LineInput';
export { RectangleButton } from './RectangleButton';
export { colorStyles, textStyles, viewStyles } from './styles';
export { SubTitleBar, TitleBar, TitleBreak } from './TitleBar';

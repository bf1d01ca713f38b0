/** Lets the Tab key go round within what is not `inert`; returns what ends it. */
export type HoldTabKey = () => () => void;

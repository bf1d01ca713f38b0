/** Records how the app is used, as schematic drawings of its screens. */
export type StartSessionRecording = () => void;

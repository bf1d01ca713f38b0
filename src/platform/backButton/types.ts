/** Hears the phone's back button. The newest listener is asked first; one that answers true has dealt with the press. */
export type OnBackButton = (listener: () => boolean) => () => void;

/** What the button does at the root of every app: the home screen of the phone comes to the front. */
export type LeaveApp = () => void;

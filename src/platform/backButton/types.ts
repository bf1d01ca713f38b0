/** Hears the phone's back button. The newest listener is asked first; one that answers true has dealt with the press. */
export type OnBackButton = (listener: () => boolean) => () => void;

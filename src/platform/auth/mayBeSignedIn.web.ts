/** Known at once, without the sign-in library, which keeps its session here. */
export const mayBeSignedIn = () => Object.keys(localStorage).some((key) => key.startsWith('firebase:authUser:'));

/** With these in its environment Expo asks nobody anything, neither people nor servers. */
export const alone = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

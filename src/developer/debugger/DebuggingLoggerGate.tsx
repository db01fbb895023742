/** The developer event log over the app, while it is switched on. */
// TODO(developer)
export const DebuggingLoggerGate = () => null;

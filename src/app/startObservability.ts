/** Starts the logger and the analytics client. Called once, by the entry. */
// TODO(buyer events)
export const initializeObservability = () => undefined;

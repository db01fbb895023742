/** Tells the server which link or ad brought the user here. */
// TODO(buyer events)
export const setAttributionFromSessionLaunch = async () => undefined;

/** No store has the app that runs in a browser. */
export const reviewAsker = (): "phone" | "app" | undefined => undefined;

export async function requestInAppStoreReview() {}

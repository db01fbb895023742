/** A browser shows no picture while the app loads. */
export const keepLaunchScreen = () => undefined;

export const hideSplashScreen = () => undefined;

import { Linking } from "react-native";

/** The link that the app was opened with, if there was one. */
export const getLaunchUrl = async () => (await Linking.getInitialURL()) ?? undefined;

/** Calls back with each link that the system hands to the running app. Gives back the function that ends it. */
export function onIncomingUrl(listener: (url: string) => unknown) {
  const subscription = Linking.addEventListener("url", ({ url }) => void listener(url));
  return () => subscription.remove();
}

/** Phones have a back button of their own, which the navigator and `onBackButton` hear. */
export const onBrowserBack = (_handler: () => boolean | undefined) => () => undefined;

import { Platform, useWindowDimensions } from "react-native";

/** Android's pages follow the system's text size by themselves from this version on. */
const SCALES_BY_ITSELF = 31;

/** How much larger the checkout's page is to write; nothing where the page can't be told. */
export function useCheckoutFontScale({ os, version } = { os: Platform.OS, version: Platform.Version }) {
  const { fontScale } = useWindowDimensions();
  if (os !== "android") return fontScale;
  return Number(version) >= SCALES_BY_ITSELF ? 1 : undefined;
}

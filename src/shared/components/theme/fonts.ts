import { loadAsync } from "expo-font";

/** The font files by the family names that text styles use. */
const files = {
  "GoodSansText-Regular": require("@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf"),
  "GoodSansText-Medium": require("@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf"),
  "GoodSansText-SemiBold": require("@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf"),
  "GoodSansText-Bold": require("@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf"),
  "GoodSansText-ExtraBold": require("@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf"),
};

export type FontFamily = keyof typeof files;

/** Text drawn before this has finished shows in the system's font. */
export const loadFonts = () => loadAsync(files);

export const fontOfWeight: { readonly [weight: string]: FontFamily } = {
  normal: "GoodSansText-Regular",
  "400": "GoodSansText-Regular",
  "500": "GoodSansText-Medium",
  "600": "GoodSansText-SemiBold",
  bold: "GoodSansText-Bold",
  "700": "GoodSansText-Bold",
  "800": "GoodSansText-ExtraBold",
  "900": "GoodSansText-ExtraBold",
};

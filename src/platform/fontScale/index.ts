import { useWindowDimensions } from "react-native";

/** The user's text size; 1 is the standard one. */
export const useFontScale = () => useWindowDimensions().fontScale;

/** Phones grow texts by themselves. */
export const grownInBrowser = <Props>(props: Props): Props => props;

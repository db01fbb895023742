import { colord } from "colord";

/** The mini's own colours. It is dark in both of the app's themes. */
export const miniTheme = {
  colors: {
    primary: "#141414",
    secondary: "#6546E3",
    tertiary: "#000000",
    background: "#141414",
    black: "#000000",
    text: { primary: "#F6F6F6", secondary: "#000000", white: "#FFFFFF" },
    border: "#000000",
    placeholder: "#000000",
    error: "#000000",
    success: "#000000",
    button: { background: "#141414", text: "#F6F6F6", shadow: "#6546E3", border: "#A77CBB94" },
  },
} as const;

/** Black or white, whichever can be read on the colour. */
export const textColorOn = (background: string) =>
  colord(background).brightness() > 0.55 ? miniTheme.colors.text.secondary : miniTheme.colors.text.white;

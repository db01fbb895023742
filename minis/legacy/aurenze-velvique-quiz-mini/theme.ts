import {
  BorderRadii,
  ButtonVariants,
  LightModeColors,
  Spacing,
  theme as standard,
} from "@app/minis-legacy-sdk";

const shadow = (y: number, shadowOpacity: number, shadowRadius: number, elevation: number) => ({
  shadowColor: "shadows-soft",
  shadowOffset: { width: 0, height: y },
  shadowOpacity,
  shadowRadius,
  elevation,
});
const filled = (backgroundColor: string, color: string) => ({ backgroundColor, color });

/** The SDK's, whose views find their own tokens in it, with the brand's black and white buttons. */
export const theme = {
  ...standard,
  colors: {
    ...LightModeColors,
    white: "#FFFFFF",
    black: "#000000",
    "blurred-button-background-a30": "rgba(0, 0, 0, 0.3)",
    // Of disabled buttons, which would outshine the others on dark pictures.
    "bg-fill-placeholder": "rgba(0, 0, 0, 0.35)",
    "text-placeholder": "rgba(255, 255, 255, 0.6)",
  },
  spacing: { ...Spacing, actionButton: 13 },
  borderRadii: { ...BorderRadii, actionButton: 24 },
  shadowVariants: { s: shadow(0, 0.15, 8, 2), m: shadow(12, 0.2, 30, 8), l: shadow(8, 0.4, 30, 20) },
  buttonVariants: {
    ...ButtonVariants,
    primary: filled("white", "black"),
    secondary: filled("black", "white"),
    tertiary: filled("tertiary-button-background", "tertiary-button-foreground"),
    inverted: filled("foregrounds-contrasting", "primary-button-background"),
    blurred: filled("blurred-button-background-a30", "foregrounds-contrasting"),
  },
} as const;

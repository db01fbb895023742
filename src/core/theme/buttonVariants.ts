import type { BaseColorToken } from "./colors";

interface ButtonColors {
  readonly backgroundColor: BaseColorToken;
  /** Of the text and the icon. */
  readonly color: BaseColorToken;
  readonly borderColor?: BaseColorToken;
  readonly borderWidth?: number;
}

const filled = (backgroundColor: BaseColorToken, color: BaseColorToken): ButtonColors => ({
  backgroundColor,
  color,
});
const lined = (
  backgroundColor: BaseColorToken,
  color: BaseColorToken,
  borderColor: BaseColorToken,
): ButtonColors => ({ backgroundColor, color, borderColor, borderWidth: 1 });

export const ButtonVariants = {
  primary: filled("bg-fill-brand", "text-fixed-light"),
  secondary: filled("bg-fill-inverse", "text-inverse"),
  tertiary: filled("bg-fill-secondary", "text"),
  // Light in both themes: the fill is dark on any picture.
  blurred: filled("bg-overlay-fixed-icon", "text-fixed-light"),
  text: filled("transparent", "text"),
  borderless: filled("transparent", "text-brand"),
  borderlessUnbranded: filled("transparent", "text"),
  outlined: lined("bg-fill", "text", "border"),
  dangerous: filled("bg-fill-critical", "text-fixed-light"),
  "outlined-dangerous": lined("transparent", "text-critical", "border-critical"),
  cashPrimary: filled("bg-fill-success", "text-fixed-light"),
  cashSecondary: filled("bg-fill-fixed-light", "text-success-secondary"),
  cashTertiary: filled("bg-fill-fixed-light", "text-fixed-dark"),
  cashBlack: filled("bg-fill-fixed-dark", "text-fixed-light"),
  cashOutlined: lined("transparent", "text-fixed-light", "text-fixed-light"),
  "primary-unbranded": filled("bg-fill-inverse", "text-inverse"),
  "primary-subdued": filled("bg-fill-fixed-light", "text-fixed-dark"),
  /** The measures of small selectable pills; no colouring. */
  buttonSmall: { textVariant: "buttonSmall", paddingVertical: 12, iconSize: 14, lineHeight: 18 },
} as const;

export type ButtonVariant = Exclude<keyof typeof ButtonVariants, "buttonSmall">;

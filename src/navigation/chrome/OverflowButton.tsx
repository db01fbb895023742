import { HeaderButton, type HeaderButtonProps } from "./HeaderButton";

type Props = Pick<
  HeaderButtonProps,
  | "accessibilityLabel"
  | "accessibilityHint"
  | "iconSize"
  | "color"
  | "onPress"
  | "style"
  | "unsetHeight"
  | "unsetWidth"
>;

/** Opens the menu of what it stands on. */
export const OverflowButton = ({ color = "text", ...props }: Props) => (
  <HeaderButton icon="overflow" color={color} accessibilityRole="button" {...props} />
);

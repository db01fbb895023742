import { IconButton, type SpacingToken } from "@app/minis-sdk";
import type { ComponentProps } from "react";

/** What stands around the icon. */
const paddings = {
  xs: "space-4",
  sm: "space-8",
  md: "space-16",
  lg: "space-24",
  xl: "space-32",
} as const satisfies Record<string, SpacingToken>;

type IconButtonProps = ComponentProps<typeof IconButton>;

interface Props extends Omit<IconButtonProps, "size" | "padding"> {
  iconSize?: IconButtonProps["size"];
  /** Default "sm". */
  buttonSize?: keyof typeof paddings;
}

export const SizedIconButton = ({ iconSize, buttonSize = "sm", ...props }: Props) => (
  <IconButton {...props} size={iconSize} padding={paddings[buttonSize]} />
);

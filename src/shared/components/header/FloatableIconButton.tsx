import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";
import type { IconName } from "@/shared/components/icons/types";

export interface FloatableIconButtonProps extends Omit<IconButtonProps, "name"> {
  icon: IconName;
  accessibilityLabel: string;
}

/** A frosted button that floats over pictures. */
export const FloatableIconButton = ({ icon, ...props }: FloatableIconButtonProps) => (
  <IconButton name={icon} variant="blurred" color="text-fixed-light" borderRadius="radius-12" {...props} />
);

/*
 * Centres an icon on a raised, rounded background. The variant decides the look of the frame: a
 * scope gets smaller corners and no shadow, a client larger corners and a shadow.
 */
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props {
  icon: IconName;
  /** Of a service, or of what is shared with it. */
  variant?: "client" | "scope";
  /**
   * Measures the icon alone. The badge takes its size from the parent, which must therefore have
   * one.
   */
  size?: IconSize;
  color?: ColorToken;
}

/** Fills the square that it stands in. */
export const IconBadge = ({ icon, variant = "client", size = "xl", color }: Props) => (
  <ElevatedBox
    width="100%"
    height="100%"
    alignItems="center"
    justifyContent="center"
    backgroundColor="bg-fill-secondary"
    borderRadius={variant === "scope" ? "radius-8" : "radius-12"}
    shadow={variant === "scope" ? undefined : "s"}
  >
    <Icon name={icon} size={size} color={color} />
  </ElevatedBox>
);

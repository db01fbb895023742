import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken } from "@/shared/components/theme/theme";

/** A small icon beside a badge's text, which it grows with. */
export function BadgeIcon({ iconName, color }: { iconName: IconName; color: ColorToken }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <HStack testID="badgeIcon">
      <Icon name={iconName} color={color} size={isAccessibleFontScale ? "xl" : "s"} />
    </HStack>
  );
}

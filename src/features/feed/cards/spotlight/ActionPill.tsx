import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { PILL_HEIGHT } from "@/shared/components/sheets/spotlightMetrics";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { SpotlightAction } from "./spotlightContext";

interface Props extends SpotlightAction {
  /** Sideways, in points. */
  offset: number;
  dismiss: () => void;
}

export function ActionPill({ icon, text, color = "text", onPress, offset, dismiss }: Props) {
  const press = () => {
    onPress();
    dismiss();
  };
  return (
    <Touchable
      onPress={press}
      androidOverrideFeedback="opacity"
      accessibilityLabel={text}
      hitSlop={{ top: 6, bottom: 6 }}
      style={{ maxWidth: "100%", transform: [{ translateX: offset }] }}
    >
      <ElevatedBox
        shadow="m"
        flexDirection="row"
        alignItems="center"
        gap="space-6"
        height={PILL_HEIGHT}
        paddingHorizontal="space-12"
        borderRadius="radius-max"
      >
        <Icon name={icon} size="s" color={color} />
        <Text
          variant="captionMedium"
          color={color}
          numberOfLines={1}
          flexShrink={1}
          maxFontSizeMultiplier={1.2}
        >
          {text}
        </Text>
      </ElevatedBox>
    </Touchable>
  );
}

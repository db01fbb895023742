import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";

interface Props {
  /** From 0 on. */
  current: number;
  total: number;
  isHidden: boolean;
  onSelect: (index: number) => void;
}

/** Tells which of the pictures shows, and leads to the next where there is no finger to swipe with. */
export function MediaPagination({ current, total, isHidden, onSelect }: Props) {
  /** From 0 to 1: how far it is gone. */
  const paginationAnimation = useSharedValue(0);
  useEffect(
    () => paginationAnimation.set(withTiming(isHidden ? 1 : 0, FADE_ANIMATION)),
    [paginationAnimation, isHidden],
  );
  const { bottom } = useSafeAreaInsets();
  const style = useAnimatedStyle(() => ({
    opacity: 1 - paginationAnimation.get(),
    transform: [{ translateY: 50 * paginationAnimation.get() }],
  }));
  return (
    <ReanimatedBox
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      paddingTop="space-12"
      pointerEvents={isHidden ? "none" : "auto"}
      style={[{ paddingBottom: bottom + Spacing["space-12"] }, style]}
    >
      <IconButton
        name="left-chevron"
        variant="tertiary"
        size="m"
        accessibilityLabel={t("Products.MediaCarousel.Previous")}
        disabled={current === 0}
        onPress={() => onSelect(current - 1)}
      />
      <Text
        variant="bodyLarge"
        textAlign="center"
        marginHorizontal="space-16"
        accessibilityLiveRegion="polite"
      >
        {t("Products.MediaCarousel.Position", { current: current + 1, total })}
      </Text>
      <IconButton
        name="right-chevron"
        variant="tertiary"
        size="m"
        accessibilityLabel={t("Products.MediaCarousel.Next")}
        disabled={current === total - 1}
        onPress={() => onSelect(current + 1)}
      />
    </ReanimatedBox>
  );
}

import { useWindowDimensions } from "react-native";
import { ShoppingEventTimerComponent } from "@/features/shopping-event/ShoppingEventTimerComponent";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const MIN_HEIGHT = 304;
const MAX_HEIGHT = 600;
const ASPECT_RATIO = 1.27;

/** The event in large letters, over as much of its picture as the screen's width allows. */
export function ShoppingEventBannerExpandedContent({ shoppingEvent }: { shoppingEvent: ShoppingEvent }) {
  const { width } = useWindowDimensions();
  const { texts, endDate } = shoppingEvent;
  return (
    <VStack
      minHeight={Math.min(Math.max(width / ASPECT_RATIO, MIN_HEIGHT), MAX_HEIGHT)}
      alignItems="center"
      justifyContent="flex-end"
      gap="space-8"
      padding="screen-margin"
    >
      <ShoppingEventTimerComponent
        endDate={endDate}
        timerTextOverride={texts?.countdownText}
        maxFontSizeMultiplier={2}
      />
      <Text variant="heroBold" color="bg-fill" textAlign="center" maxFontSizeMultiplier={2}>
        {texts?.bannerTitle}
      </Text>
      {!!texts?.expandedBannerSubtitle && (
        <Text variant="bodyLarge" color="bg-fill" textAlign="center">
          {texts.expandedBannerSubtitle}
        </Text>
      )}
    </VStack>
  );
}

import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { EventBackground } from "./EventBackground";
import { ShoppingEventTimerComponent } from "./ShoppingEventTimerComponent";
import {
  getShoppingEventMediaBackgroundColorByHandle,
  MediaHandle,
  type ShoppingEvent,
} from "./shoppingEvent";

interface ShoppingEventCardProps {
  shoppingEvent: ShoppingEvent;
  /** In points. */
  cardWidth: number;
  onPress?: () => void;
}

const HEIGHT_TO_WIDTH = 361 / 500;

/** Opens the event's page. */
export function ShoppingEventCard({ shoppingEvent, cardWidth, onPress }: ShoppingEventCardProps) {
  const openUrl = useUrlNavigationHandler();
  const { colors } = useTheme();
  const { texts, media, endDate, destinationUrl } = shoppingEvent;
  const color = getShoppingEventMediaBackgroundColorByHandle(MediaHandle.CARD_BACKGROUND_IMAGE_APP, media);

  const open = () => {
    safeFireAndForget(() => openUrl({ url: destinationUrl ?? "" }));
    onPress?.();
  };

  return (
    <Touchable
      testID="shopping-event-card-container"
      feedback="opacity"
      accessibilityLabel={t("ShoppingEvents.Card.A11yLabel", { title: texts?.bannerTitle ?? "" })}
      onPress={open}
    >
      <Box
        width={cardWidth}
        minHeight={cardWidth * HEIGHT_TO_WIDTH}
        borderRadius="radius-20"
        overflow="hidden"
        style={{ backgroundColor: color ?? colors["bg-fill-fixed-dusk"] }}
      >
        <EventBackground
          media={media}
          image={MediaHandle.CARD_BACKGROUND_IMAGE_APP}
          video={MediaHandle.CARD_BACKGROUND_VIDEO_APP}
          withScrim
        />
        <VStack
          flexGrow={1}
          alignItems="flex-start"
          justifyContent="space-between"
          gap="space-16"
          padding="space-16"
        >
          <ShoppingEventTimerComponent
            endDate={endDate}
            timerTextOverride={texts?.countdownText}
            maxFontSizeMultiplier={2}
          />
          <CardTexts title={texts?.bannerTitle} subtitle={texts?.expandedBannerSubtitle} />
        </VStack>
      </Box>
    </Touchable>
  );
}

interface CardTextsProps {
  title?: string | null;
  subtitle?: string | null;
}

const CardTexts = ({ title, subtitle }: CardTextsProps) => (
  <Box>
    <HStack alignItems="center" gap="space-8">
      <Text
        testID="shopping-event-card-title"
        variant="headerBold"
        color="text-fixed-light"
        maxFontSizeMultiplier={2}
        flexShrink={1}
      >
        {title}
      </Text>
      <Box borderRadius="radius-max" backgroundColor="bg-overlay-fixed-icon">
        <Icon name="bold-right-chevron" size="xl" color="text-fixed-light" />
      </Box>
    </HStack>
    {subtitle && (
      <Text
        testID="shopping-event-card-subtitle"
        variant="bodySmall"
        color="text-fixed-light"
        maxFontSizeMultiplier={2}
      >
        {subtitle}
      </Text>
    )}
  </Box>
);

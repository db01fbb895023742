import { View } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { fadeOf } from "@/shared/components/gradient/HeaderGradient";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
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
const PADDING = "space-16";
const DARK = 0.5;
const FADE_HEIGHT = 56;
const fade = fadeOf("0, 0, 0", DARK);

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
        />
        <VStack
          flexGrow={1}
          alignItems="flex-start"
          justifyContent="space-between"
          gap="space-16"
          padding={PADDING}
        >
          <Box zIndex={1}>
            <ShoppingEventTimerComponent
              endDate={endDate}
              timerTextOverride={texts?.countdownText}
              maxFontSizeMultiplier={2}
            />
          </Box>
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
  <Box alignSelf="stretch">
    <TextGround />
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

/** Light texts stand on any picture with it, however large they are. Reaches to the card's edges. */
const TextGround = () => {
  const edge = -Spacing[PADDING];
  const sides = { position: "absolute", left: edge, right: edge } as const;
  return (
    <>
      <LinearGradient
        colors={fade}
        start={{ y: 1 }}
        end={{ y: 0 }}
        style={[sides, { top: -FADE_HEIGHT, height: FADE_HEIGHT }]}
      />
      <View style={[sides, { top: 0, bottom: edge, backgroundColor: `rgba(0, 0, 0, ${DARK})` }]} />
    </>
  );
};

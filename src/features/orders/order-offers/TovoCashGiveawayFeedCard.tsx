import { StyleSheet } from "react-native";
import { DismissButton } from "@/features/feed/cards/announcement/DismissButton";
import { FeedAnnouncementCardButton } from "@/features/feed/cards/announcement/FeedAnnouncementCardButton";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { hexToRgb, isLightTextClearerOn } from "@/shared/components/images/colorTests";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import type { OrderCashGiveawayFragment } from "./orderOffers.generated";

type Card = NonNullable<OrderCashGiveawayFragment["card"]>;

interface Props
  extends Pick<
    Card,
    "title" | "backgroundColorTop" | "backgroundColorBottom" | "dismissible" | "backgroundImage" | "buttons"
  > {
  onButtonPress: (button: NonNullable<Card["buttons"]>[number]) => void;
  onDismiss: () => void;
}

export function TovoCashGiveawayFeedCard({
  title,
  backgroundColorTop,
  backgroundColorBottom,
  dismissible,
  backgroundImage,
  buttons,
  onButtonPress,
  onDismiss,
}: Props) {
  const { colors } = useTheme();
  const given = [backgroundColorTop, backgroundColorBottom].filter((color) => color && hexToRgb(color));
  const ground = given.length ? (given as string[]) : [colors["bg-fill-brand"]];
  const color = isLightTextClearerOn(ground[0] as string) ? "text-fixed-light" : "text-fixed-dark";
  return (
    <Box borderRadius="radius-20" overflow="hidden" padding="space-24" gap="space-20" alignItems="center">
      <LinearGradient colors={ground} style={StyleSheet.absoluteFill} />
      {backgroundImage && (
        <FastImageBox
          style={StyleSheet.absoluteFill}
          source={{ uri: backgroundImage.url }}
          thumbhash={backgroundImage.thumbhash}
        />
      )}
      {!!title && (
        <Text
          variant="headerNormal"
          color={color}
          textAlign="center"
          accessibilityRole="header"
          // Beside the button that closes it.
          marginHorizontal={dismissible ? "space-24" : "space-0"}
        >
          {title}
        </Text>
      )}
      {buttons?.map((button) => (
        <FeedAnnouncementCardButton
          key={`${button.text}${button.action?.url}`}
          button={button}
          onPress={() => onButtonPress(button)}
        />
      ))}
      {dismissible && <DismissButton onDismiss={onDismiss} />}
    </Box>
  );
}

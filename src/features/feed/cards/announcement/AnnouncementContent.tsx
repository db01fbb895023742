import { StyleSheet } from "react-native";
import { convertServerFontColor } from "@/features/feed/cards/small/convertServerStyle";
import { StyledText } from "@/features/feed/cards/small/StyledText";
import type { ResourceAction } from "@/features/feed/serverTypes";
import type { ContentNode } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HStack } from "@/shared/components/layout/Stack";
import { DismissButton } from "./DismissButton";
import { FeedAnnouncementCardButton } from "./FeedAnnouncementCardButton";

interface Props {
  item: ContentNode<"AnnouncementCard">;
  onButtonPress: (action: ResourceAction | null | undefined) => void;
  onDismiss: () => void;
}

const PICTURE = 72;

export function AnnouncementContent({ item, onButtonPress, onDismiss }: Props) {
  const { title, body, backgroundImage, backgroundColor, image, buttons, dismissible } = item;
  return (
    <Box
      borderRadius="radius-16"
      overflow="hidden"
      padding="card-padding"
      gap="space-12"
      backgroundColor={convertServerFontColor(backgroundColor) ?? "bg-fill-secondary"}
    >
      {backgroundImage && (
        <FastImageBox
          style={StyleSheet.absoluteFill}
          source={{ uri: backgroundImage.url }}
          thumbhash={backgroundImage.thumbhash}
        />
      )}
      <HStack gap="space-12" alignItems="center" paddingRight={dismissible ? "space-32" : "space-0"}>
        {image && (
          <FastImageBox
            width={PICTURE}
            height={PICTURE}
            borderRadius="radius-12"
            source={{ uri: image.url }}
            thumbhash={image.thumbhash}
            accessibilityLabel={image.altText ?? undefined}
          />
        )}
        <Box flex={1} gap="space-4">
          {/* Large as it is: twice the size, single words would break. */}
          <StyledText text={title} variant="bodyTitleLarge" color="text" maxFontSizeMultiplier={1.5} />
          <StyledText text={body} variant="bodySmall" color="text-secondary" />
        </Box>
      </HStack>
      {!!buttons?.length && (
        <HStack gap="space-8" flexWrap="wrap">
          {buttons.map((button) => (
            <FeedAnnouncementCardButton
              key={`${button.text}${button.action?.url}`}
              button={button}
              onPress={(_, action) => onButtonPress(action)}
            />
          ))}
        </HStack>
      )}
      {dismissible && <DismissButton onDismiss={onDismiss} />}
    </Box>
  );
}

import {
  convertServerFontColor,
  convertServerTextVariant,
} from "@/features/feed/cards/small/convertServerStyle";
import { useEmptyViewFeedContext } from "@/features/feed/cards/small/emptyViewContext";
import { ResourceActionButton } from "@/features/feed/cards/small/ResourceActionButton";
import type { FeedCardProps } from "@/features/feed/registry";
import type { FeedCardStyledText } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

const PICTURE_WIDTH = 160;

/** What a feed shows while it has nothing else to show. */
export function EmptyViewCard({ item }: FeedCardProps<"EmptyView">) {
  const { title, subtitle, media, actions } = item;
  const { marginTopStyle } = useEmptyViewFeedContext();
  const picture = resizeImageForPixelRatio(media?.source, PICTURE_WIDTH);
  return (
    <Box alignItems="center" gap="space-16" padding="space-24" style={marginTopStyle.value}>
      {!!picture && (
        <FastImageBox
          width={PICTURE_WIDTH}
          aspectRatio={1}
          source={{ uri: picture }}
          resizeMode="contain"
          thumbhash={media?.source?.thumbhash}
          accessibilityLabel={media?.source?.altText ?? undefined}
        />
      )}
      <Box gap="space-8">
        <StyledText text={title} variant="subtitle" color="text" />
        <StyledText text={subtitle} variant="bodyLarge" color="text-secondary" />
      </Box>
      {actions?.map((action) => (
        <ResourceActionButton
          key={action.url}
          action={action}
          buttonType="text"
          pressEvent={nothingToReport}
        />
      ))}
    </Box>
  );
}

const nothingToReport = () => undefined;

interface StyledTextProps {
  text: FeedCardStyledText | null | undefined;
  variant: TextVariant;
  color: ColorToken;
}

/** In the server's style, or else in the given one. */
function StyledText({ text, variant, color }: StyledTextProps) {
  if (!text?.text) return null;
  return (
    <Text
      variant={convertServerTextVariant(text.style) ?? variant}
      color={convertServerFontColor(text.fontColor) ?? color}
      textAlign="center"
    >
      {text.text}
    </Text>
  );
}

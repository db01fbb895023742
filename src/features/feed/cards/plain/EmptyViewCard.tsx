import { useEmptyViewFeedContext } from "@/features/feed/cards/small/emptyViewContext";
import { ResourceActionButton } from "@/features/feed/cards/small/ResourceActionButton";
import { StyledText } from "@/features/feed/cards/small/StyledText";
import type { FeedCardProps } from "@/features/feed/registry";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";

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
          borderRadius="radius-20"
          thumbhash={media?.source?.thumbhash}
          accessibilityLabel={media?.source?.altText ?? undefined}
        />
      )}
      <Box gap="space-8">
        <StyledText text={title} variant="subtitle" color="text" textAlign="center" />
        <StyledText text={subtitle} variant="bodyLarge" color="text-secondary" textAlign="center" />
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

import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { FeedHeaderSignal } from "./feedHeaders";

/** The title of a category's feed. Other kinds of header are drawn by their screens. */
export function FeedHeader({ header }: { header: FeedHeaderSignal }) {
  const record = header.value;
  return record?.__typename === "CategoryFeedHeader" ? <CategoryFeedHeader title={record.title} /> : null;
}

export const CategoryFeedHeader = ({ title }: { title?: string | null }) => (
  <Box
    testID="category-feed-header"
    alignItems="center"
    paddingHorizontal="screen-margin"
    paddingBottom="space-24"
  >
    <Text variant="headerNormal" textAlign="center">
      {title}
    </Text>
  </Box>
);

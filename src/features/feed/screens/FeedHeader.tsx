import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import type { FeedHeaderRecord, FeedHeaderSignal } from "./feedHeaders";

/** The title of a category's feed. Other kinds of header are drawn by their screens. */
export function FeedHeader({ header }: { header: FeedHeaderSignal }) {
  const record = header.value;
  return record?.__typename === "CategoryFeedHeader" ? <CategoryFeedHeader header={record} /> : null;
}

type CategoryHeader = Extract<FeedHeaderRecord, { __typename: "CategoryFeedHeader" }>;

export const CategoryFeedHeader = ({ header }: { header: CategoryHeader }) => (
  <Box
    testID="category-feed-header"
    alignItems="center"
    paddingHorizontal="screen-margin"
    paddingBottom="space-24"
  >
    <Text variant="headerNormal" textAlign="center">
      {header.title}
    </Text>
  </Box>
);

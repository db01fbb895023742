import { Dimensions } from "react-native";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { SectionProductActions } from "@/features/feed/actions/ProductActionsProvider";
import { FeedProductDetailsCard } from "@/features/feed/cards/product-details/FeedProductDetailsCard";
import { Feed } from "@/features/feed/list/Feed";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import { FeedSheetPlaceholder } from "@/features/feed/placeholders/FeedSheetPlaceholder";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { CardSize } from "@/features/feed/sizes/cardSize";
import type { ContentNode } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { sheetWidth } from "@/shared/components/sheets/sheetMetrics";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import type { FeedSheetRequest } from "./feedSheetContext";

interface Props {
  queryOptions: FeedSheetRequest["options"];
  highlightedProduct: FeedSheetRequest["highlightedProduct"];
}

const ESTIMATED_SECTION_HEIGHT = 160;

/** A product, and under it a feed about it. */
export function FeedSheet({ queryOptions: { id, args, first }, highlightedProduct }: Props) {
  const { height, width } = useConst(() => Dimensions.get("window"));
  const { getPageType } = useCurrentPageData();
  const pageType = useConst(getPageType);
  const feed = useFeedQuery({ id, args, initialPageSize: first, containerWidth: sheetWidth(width) });
  const { fetchMore, refetch } = feed.queryActions;
  const header = feed.feed.value?.header;

  const item: ContentNode<"ProductDetailsCard"> = {
    __typename: "ProductDetailsCard",
    product: highlightedProduct,
    cardSize: CardSize.FULLWIDTH,
    xPos: 0,
    yPos: 0,
    absoluteYPos: 0,
  };
  return (
    <Box height={0.8 * height} flexShrink={1}>
      <Box
        alignSelf="center"
        width={Spacing["space-36"]}
        height={Spacing["space-4"]}
        marginTop="space-8"
        borderRadius="radius-max"
        backgroundColor="border"
      />
      <Feed
        {...feed}
        pageType={pageType}
        estimatedItemSize={ESTIMATED_SECTION_HEIGHT}
        containerTopPadding={0}
        onEndReached={() => void fetchMore()}
        headerComponent={
          <>
            <Box paddingHorizontal="screen-margin" paddingVertical="space-12">
              <Text
                variant="subtitle"
                textAlign="left"
                numberOfLines={1}
                ellipsizeMode="tail"
                accessibilityRole="header"
              >
                {(header && "title" in header && header.title) || t("Feed.Sheet.Title")}
              </Text>
            </Box>
            <Box paddingHorizontal="screen-margin" paddingBottom="space-24">
              <SectionProductActions>
                <FeedProductDetailsCard item={item} />
              </SectionProductActions>
            </Box>
          </>
        }
        loadingComponent={<FeedSheetPlaceholder />}
        errorComponent={<ErrorPage autoHeight feedId={feed.feedId} onCTAPress={() => void refetch()} />}
      />
    </Box>
  );
}

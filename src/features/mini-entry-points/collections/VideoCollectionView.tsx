import { useState } from "react";
import { useActions } from "@/core/state/hooks";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import type { VideoCollectionItemFragment } from "@/shop/minis/entry-points/entryPoints.generated";
import { CARD_WIDTH } from "./cardSize";
import type { OpenItem } from "./useOpenItem";
import { VideoCollectionItem } from "./VideoCollectionItem";
import { ViewAllTile } from "./ViewAllTile";

interface Props {
  items: readonly VideoCollectionItemFragment[];
  onItemPress: OpenItem;
  showProductDetails?: boolean;
  enableSpotlight?: boolean;
  showViewAllTile?: boolean;
}

/** Videos side by side. The first that is wholly in view plays. */
export function VideoCollectionView({
  items,
  onItemPress,
  showProductDetails = false,
  enableSpotlight = false,
  showViewAllTile = false,
}: Props) {
  const [inView, setInView] = useState<readonly number[]>([]);
  const { send } = useActions(() => ({
    enter: (index: number) => setInView((indices) => [...indices, index]),
    leave: (index: number) => setInView((indices) => indices.filter((other) => other !== index)),
  }));
  const active = Math.min(...inView);
  return (
    <ScreenWidthContainer>
      <Shelf
        testID="VIDEO_COLLECTION"
        data={items}
        extraData={active}
        keyExtractor={({ externalId }, index) => externalId || String(index)}
        nestedScrollEnabled
        snapScroll
        cardWidth={CARD_WIDTH}
        renderItem={({ item, index }) => (
          <IntersectionObserver
            visibleThreshold={0.99}
            onEnter={() => send.enter(index)}
            onLeave={() => send.leave(index)}
          >
            <VideoCollectionItem
              item={item}
              isActive={index === active}
              showProductDetails={showProductDetails}
              enableSpotlight={enableSpotlight}
              onPress={onItemPress}
            />
          </IntersectionObserver>
        )}
        ShelfFooterComponent={showViewAllTile ? ViewAllTile : undefined}
      />
    </ScreenWidthContainer>
  );
}

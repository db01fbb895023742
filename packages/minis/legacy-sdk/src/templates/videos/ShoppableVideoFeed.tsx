import { Box } from "@app/minis-sdk";
import { type ReactNode, type Ref, useState } from "react";
import { mayPlaySound } from "@/platform/autoplay";
import {
  CrossMerchantShoppableVideo,
  type ShoppableVideo,
  type ShoppableVideoParts,
} from "./CrossMerchantShoppableVideo";
import { NoVideos } from "./NoVideos";
import { VideoPager, type VideoPagerHandle } from "./VideoPager";

export interface ShoppableVideoFeedProps<Item> extends ShoppableVideoParts<Item> {
  /** Scrolls the films. */
  ref?: Ref<VideoPagerHandle>;
  items: readonly Item[];
  /** Adds to the items. One call at a time. */
  fetchMore?: () => unknown;
  /** In place of a whole page. */
  renderItem?: (page: { item: Item; index: number; currentIndex: number }) => ReactNode;
  testID: string;
}

// Partners don't always have an id for a film.
const keyOf = ({ externalId, videoUrl }: ShoppableVideo) => externalId || videoUrl;

/** Films, one a page, with one switch for their sound. */
export function ShoppableVideoFeed<Item extends ShoppableVideo>({
  ref,
  items,
  fetchMore,
  renderItem,
  testID,
  ...parts
}: ShoppableVideoFeedProps<Item>) {
  const [isMuted, setMuted] = useState(() => !mayPlaySound());
  const [currentIndex, setCurrentIndex] = useState(0);
  return (
    <Box testID={testID} flex={1} backgroundColor="foregrounds-contrasting-inverted">
      {items.length === 0 ? (
        <NoVideos fetchMore={fetchMore} />
      ) : (
        <VideoPager
          ref={ref}
          testID={`${testID}-flat-list`}
          items={items}
          keyOf={keyOf}
          fetchMore={fetchMore}
          onIndexChange={setCurrentIndex}
          renderPage={({ item, index, isCurrent }) =>
            renderItem ? (
              renderItem({ item, index, currentIndex })
            ) : (
              <CrossMerchantShoppableVideo
                {...parts}
                item={item}
                isPlaying={isCurrent}
                isMuted={isMuted}
                onMutePress={() => setMuted(!isMuted)}
              />
            )
          }
        />
      )}
    </Box>
  );
}

/*
 * Shows films in a row that snaps from card to card, and lets at most one of them play. The list
 * reports which cards are wholly in view, a debounced function waits until the reports have been
 * quiet for half a second, and then the first of those cards becomes activeIndex. A card is active
 * only if it has that index and isInUse holds as well. Presses on a card and on the button go
 * through the same open action.
 */
import { Box, useTheme } from "@app/minis-sdk";
import { debounce } from "es-toolkit/function/debounce";
import { useEffect, useState } from "react";
import { FlatList } from "react-native";
import { snapping, snapTarget } from "@/core/lib/snapping";
import { useActions, useConst } from "@/core/state/hooks";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { useIsPlaying } from "../../hooks/useIsPlaying";
import { Collection } from "./Collection";
import { CARD_WIDTH, VideoCollectionItem, type VideoItem } from "./VideoCollectionItem";

type Viewable = readonly { index?: number | null }[];

interface Props {
  items: readonly VideoItem[];
  /** Default "Videos". */
  title?: string;
}

/** How long a card must rest in view before it plays. */
const REST = 500;
/**
 * One object for all renders, as FlatList doesn't support changing it on the fly. At 100 a card
 * that is cut off at the edge doesn't count.
 */
const viewability = { itemVisiblePercentThreshold: 100 };

/** Films of a mini, each of which opens it. The first one that is wholly in view plays. */
export function VideoCollection({ items, title = "Videos" }: Props) {
  const { spacing } = useTheme();
  const { openMiniViewer } = useExtensionTovoActions();
  // The first card is active from the start, without waiting for a report from the list.
  const [activeIndex, setActiveIndex] = useState(0);
  const isInUse = useIsPlaying(true);
  // Must be one function for the life of the component. A new one in each render would have its
  // own timer, and a later report couldn't put off an earlier one.
  const activate = useConst(() =>
    debounce(([first]: Viewable) => {
      // While no card is wholly in view the list is empty, and the last active one stays. The
      // check by type lets index 0 through.
      if (typeof first?.index === "number") setActiveIndex(first.index);
    }, REST),
  );
  // Drops a report that is still waiting when the row goes away.
  useEffect(() => () => activate.cancel(), [activate]);
  const { send } = useActions(() => ({
    open: ({ externalId }: { externalId?: string | null }) => void openMiniViewer({ externalId }),
    viewed: ({ viewableItems }: { viewableItems: Viewable }) => activate(viewableItems),
  }));

  return (
    <Collection title={title} onViewAll={() => send.open({})}>
      <FlatList
        testID="VIDEO_COLLECTION"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        keyExtractor={(_, index) => String(index)}
        {...snapping({ interval: CARD_WIDTH + spacing.s, margin: spacing.gutter })}
        // As wide as the page.
        style={[snapping({ margin: spacing.gutter }).style, { marginHorizontal: -spacing.gutter }]}
        contentContainerStyle={{ paddingHorizontal: spacing.gutter, gap: spacing.s }}
        // Each card holds a player, and phones have only a few.
        initialNumToRender={3}
        windowSize={2}
        viewabilityConfig={viewability}
        onViewableItemsChanged={send.viewed}
        renderItem={({ item, index }) => (
          <Box style={snapTarget}>
            <VideoCollectionItem
              item={item}
              isActive={isInUse && index === activeIndex}
              label={`Video ${index + 1}`}
              onPress={send.open}
            />
          </Box>
        )}
      />
    </Collection>
  );
}

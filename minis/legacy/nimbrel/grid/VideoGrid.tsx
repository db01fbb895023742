/*
 * Lays out the shared films in rows of three beneath a header that the caller supplies. Coming
 * near the end fetches more, unless the last fetch failed, and a press opens the feed at that
 * film.
 */
import { Box, useMinisDimensions } from "@app/minis-legacy-sdk";
import type { ReactElement } from "react";
import { FlatList } from "react-native";
import { SCREEN_NAME, useNimbrelNavigation } from "../routes";
import { useVideoGridContext } from "../videos/VideoGridProvider";
import { formatNumberToString } from "./formatNumberToString";
import { VideoGridFooter } from "./VideoGridFooter";
import { VideoPreview } from "./VideoPreview";

const COLUMNS = 3;
/**
 * Between columns and, through RowGap, between rows.
 */
const GAP = 2;

/** Three films side by side. A press plays them from there. */
export function VideoGrid({ ListHeaderComponent }: { ListHeaderComponent: ReactElement }) {
  const navigation = useNimbrelNavigation();
  const { width } = useMinisDimensions();
  const { videos, hasFailed, fetchMore, setActiveIndex } = useVideoGridContext();
  const play = (index: number) => {
    // Has to come before the navigation: the feed's pager takes its first page from this index as
    // it mounts, and doesn't follow it later.
    setActiveIndex(index);
    navigation.navigate(SCREEN_NAME.CUSTOM_VIDEO_FEED);
  };
  // The index is part of each key, so that an id that occurs twice in the list still gives two
  // different keys.
  return (
    <FlatList
      data={videos}
      keyExtractor={({ id }, index) => `${id}_${index}`}
      numColumns={COLUMNS}
      columnWrapperStyle={{ gap: GAP }}
      ItemSeparatorComponent={RowGap}
      ListHeaderComponent={ListHeaderComponent}
      ListFooterComponent={VideoGridFooter}
      // One that was refused waits for a press: a list without the footer's spinner has an end again.
      onEndReached={hasFailed ? undefined : fetchMore}
      onEndReachedThreshold={0.3}
      renderItem={({ item: { posterUrl, numOfViews }, index }) => (
        <VideoPreview
          posterUrl={posterUrl}
          index={index}
          onPress={play}
          title={formatNumberToString(numOfViews)}
          tileWidth={width / COLUMNS - 1}
        />
      )}
    />
  );
}

/**
 * Stands outside the component to stay the same type; one made at each render would mount the
 * separators anew.
 */
const RowGap = () => <Box height={GAP} />;

import { Box, IconButton, Touchable, useMinisParams } from "@app/minis-legacy-sdk";
import {
  mayPlaySound,
  RelatedProductsList,
  Shade,
  sortInitialItems,
  VideoPage,
  VideoPager,
  type VideoPagerHandle,
  VideoProgressIndicator,
} from "@app/minis-legacy-sdk/templates";
import { useEffect, useMemo, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import { getVideoThumbnail, getVideoUrl, type WendrixVideo } from "./api";
import { useCorvaneProduct } from "./CorvaneProductProvider";

interface Props {
  videos: readonly WendrixVideo[];
  rezeId: string;
}

const keyOf = ({ externalId }: { externalId: string }) => externalId;

/** Films side by side. A press at an edge leads to the next one there. */
export function HorizontalVideoList({ videos, rezeId }: Props) {
  const externalID = useMinisParams().entryPointParams?.externalID;
  const items = useMemo(
    () =>
      sortInitialItems(
        videos.map((video) => ({ ...video, externalId: video.id })),
        externalID,
      ),
    [videos, externalID],
  );
  const { products, fetchProducts } = useCorvaneProduct();
  const pager = useRef<VideoPagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const [isMuted, setMuted] = useState(() => !mayPlaySound());
  const progress = useSharedValue(0);

  const productIds = items[current]?.product_ids;
  useEffect(
    () =>
      fetchProducts({ rezeId, productIds: (productIds ?? []).map((id) => `gid://corvane/Product/${id}`) }),
    [fetchProducts, productIds, rezeId],
  );

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <VideoPager
        ref={pager}
        testID="wendrix-videos"
        horizontal
        items={items}
        keyOf={keyOf}
        onIndexChange={(index) => {
          setCurrent(index);
          setPaused(false);
          progress.set(0);
        }}
        renderPage={({ item, index, isCurrent }) => (
          <VideoPage
            source={{ uri: getVideoUrl(item.asset_playback_id) }}
            poster={getVideoThumbnail(item.asset_playback_id)}
            isCurrent={isCurrent}
            isMuted={isMuted}
            isPaused={isPaused}
            onPausedChange={setPaused}
            progress={isCurrent ? progress : undefined}
          >
            {isPaused && <Box pointerEvents="none" style={[StyleSheet.absoluteFill, styles.dimming]} />}
            {index > 0 && (
              <Touchable
                accessibilityRole="button"
                accessibilityLabel="Previous video"
                onPress={() => pager.current?.scrollToIndex({ index: index - 1 })}
                style={[styles.tapZone, { left: 0 }]}
              />
            )}
            {index < items.length - 1 && (
              <Touchable
                accessibilityRole="button"
                accessibilityLabel="Next video"
                onPress={() => pager.current?.scrollToIndex({ index: index + 1 })}
                style={[styles.tapZone, { right: 0 }]}
              />
            )}
          </VideoPage>
        )}
      />
      {/* A list inside another that scrolls the same way would stand on end. */}
      <RelatedProductsList products={products} rezeId={rezeId} style={styles.products} />
      <Box pointerEvents="none" style={styles.shade}>
        <Shade from="top" />
      </Box>
      <ProgressBars count={items.length} current={current} progress={progress} />
      <Box position="absolute" top={36} right={16}>
        <IconButton
          variant="overlay"
          name={isMuted ? "volume-off" : "volume-full"}
          accessibilityLabel="Toggle mute"
          onPress={() => setMuted(!isMuted)}
        />
      </Box>
    </Box>
  );
}

interface BarsProps {
  count: number;
  current: number;
  progress: SharedValue<number>;
}

/** One for each film: those before the current one are full. */
const ProgressBars = ({ count, current, progress }: BarsProps) => (
  <Box pointerEvents="none" flexDirection="row" gap="xxs" style={styles.bars}>
    {Array.from({ length: count }, (_, index) => (
      <Box key={index} flex={1} borderRadius="max" overflow="hidden">
        {index === current ? (
          <VideoProgressIndicator currentProgress={progress} />
        ) : (
          <Box height={4} opacity={index < current ? 1 : 0.5} backgroundColor="foregrounds-contrasting" />
        )}
      </Box>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  bars: { position: "absolute", top: 20, left: 16, right: 16 },
  dimming: { backgroundColor: "rgba(0, 0, 0, 0.31)" },
  products: { position: "absolute", left: 0, right: 0, bottom: 16 },
  shade: { position: "absolute", top: 0, left: 0, right: 0, height: 96 },
  tapZone: { position: "absolute", top: "20%", width: "30%", height: "60%" },
});

/*
 * Pages through shoppable films. useVideos holds the list, a loader page is added at its end while
 * the feed is endless, and the pager asks for more as that end comes near. Mute and pause are held
 * here and handed to the cards, so they carry over from film to film. When the list is empty and a
 * fetch has failed, a notice takes the pager's place.
 */
import { Box } from "@app/minis-legacy-sdk";
import {
  mayPlaySound,
  type ShoppableVideo,
  TryAgain,
  VideoPager,
  type VideoPagerHandle,
} from "@app/minis-legacy-sdk/templates";
import { useMemo, useRef, useState } from "react";
import { StatusBar } from "react-native";
import { LoaderCard } from "./LoaderCard";
import { useVideos } from "./useVideos";
import { VideoCard } from "./VideoCard";

type Page = ShoppableVideo | typeof loadingCard;

const loadingCard = { externalId: "unique_id", isLoaderCard: true } as const;
// Not every way in has an id for its films.
const keyOf = (page: Page) => page.externalId || ("videoUrl" in page ? page.videoUrl : "");

/** Films, one a page. On the home feed they never end: where no more come, they begin again. */
export function App() {
  const { videos, isEndless, fetchMore, remove } = useVideos();
  const items = useMemo(
    (): readonly Page[] => (isEndless ? [...videos, loadingCard] : videos),
    [videos, isEndless],
  );
  const pager = useRef<VideoPagerHandle>(null);
  // A ref, so that a fetch that fails later reads where the viewer is by then, not where they were
  // when it began.
  const currentIndex = useRef(0);
  const [isMuted, setMuted] = useState(() => !mayPlaySound());
  const [isPaused, setPaused] = useState(false);
  const onMutePress = () => setMuted(!isMuted);
  // "Try again" clears this, which brings the pager back with the loader as its sole page, and so
  // a new fetch.
  const [hasFailed, setFailed] = useState(false);

  async function fetchOrBeginAgain() {
    try {
      await fetchMore();
      setFailed(false);
    } catch {
      setFailed(true);
      // The loader's index equals the number of films: with three films it is 3. A viewer waiting
      // there is sent to the first film; one who is still watching a film isn't moved.
      const isAtEnd = currentIndex.current === videos.length;
      if (isAtEnd) pager.current?.scrollToIndex({ index: 0, animated: false });
    }
  }

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <StatusBar barStyle="light-content" />
      {isEndless && !videos.length && hasFailed ? (
        <TryAgain text="There are no videos at the moment." isOnDark onPress={() => setFailed(false)} />
      ) : (
        <VideoPager
          ref={pager}
          testID="ebbick-videos"
          items={items}
          keyOf={keyOf}
          onIndexChange={(index) => {
            currentIndex.current = index;
          }}
          fetchMore={isEndless ? fetchOrBeginAgain : undefined}
          fetchMoreWithin={1}
          renderPage={({ item, index, isCurrent }) =>
            "isLoaderCard" in item ? (
              <LoaderCard {...{ isMuted, onMutePress }} />
            ) : (
              <VideoCard
                {...{ item, isCurrent, isMuted, onMutePress, isPaused }}
                onPausedChange={setPaused}
                // One above the current page would pull that away.
                onProductsGone={isEndless && index >= currentIndex.current ? () => remove(item) : undefined}
              />
            )
          }
        />
      )}
    </Box>
  );
}

/*
 * Shows posts in a pager, with a spinner while they load and a text with a retry when there are
 * none. `usePosts` joins the partner's posts with those of the app's page and puts the pressed one
 * first. `PostList` holds the pause and the sound and passes them to the pages, and the two
 * exported lists differ only in whether a post's header leads to its store.
 */
import { Box, Spinner } from "@app/minis-legacy-sdk";
import { mayPlaySound, TryAgain, VideoPager } from "@app/minis-legacy-sdk/templates";
import { useMemo, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { mapEntrypointDetails } from "../items/entryPointItems";
import { type Item, idOf, imageDisplay, videoDisplay } from "../items/item";
import { useInitialItemID, useItemsWithEntrypointsDataMerged } from "../items/useCollectionItems";
import { useItems } from "../items/useItems";
import { useProcessedMinisParams } from "../items/useProcessedMinisParams";
import { MultiRezeShoppableListItem } from "./MultiRezeShoppableListItem";

// Not every way in has an id for its posts.
const keyOf = (item: Item) => idOf(item) || videoDisplay(item) || imageDisplay(item) || "";

interface Props {
  style?: StyleProp<ViewStyle>;
}

/** Posts of one store. */
export const ShoppableList = ({ style }: Props) => <PostList style={style} showRezeLink={false} />;

/** Posts of many stores: each leads to its own. */
export const MultiRezeShoppableList = ({ style }: Props) => <PostList style={style} showRezeLink />;

function PostList({ style, showRezeLink }: Props & { showRezeLink: boolean }) {
  const { posts, loading, error, refetch } = usePosts();
  // One flag for the whole list: it counts for the current page alone and is cleared when the page
  // changes, so a pause doesn't carry over to the next film.
  const [isPaused, setPaused] = useState(false);
  // `mayPlaySound` is asked once, at the first render; after that a press on one page sets the
  // sound for them all.
  const [isMuted, setMuted] = useState(() => !mayPlaySound());
  return (
    <Box style={style} justifyContent="center">
      {loading ? (
        <Spinner />
      ) : posts.length ? (
        <VideoPager
          testID="bretlow-posts"
          items={posts}
          keyOf={keyOf}
          onIndexChange={() => setPaused(false)}
          renderPage={({ item, isCurrent }) => (
            <MultiRezeShoppableListItem
              item={item}
              showRezeLink={showRezeLink}
              isCurrent={isCurrent}
              isPaused={isCurrent && isPaused}
              isMuted={isMuted}
              onPress={() => setPaused(!isPaused)}
              onVolumePress={() => setMuted(!isMuted)}
            />
          )}
        />
      ) : (
        <TryAgain
          text={error ? "The posts didn’t load." : "There are no posts yet."}
          isOnDark
          onPress={refetch}
        />
      )}
    </Box>
  );
}

/** Begins with the post that was pressed, also where the partner doesn't send it. */
function usePosts() {
  const { entryPoint, externalID } = useProcessedMinisParams();
  const { data, loading, error, refetch } = useItems();
  const items = useItemsWithEntrypointsDataMerged(data?.items);
  // A link brings no posts from which to take the first id, so its `externalID` is used as it
  // stands.
  const firstId = useInitialItemID() ?? externalID;
  const posts = useMemo(() => {
    const ofPage = mapEntrypointDetails(entryPoint)?.items ?? [];
    // An answer with no posts in it counts like none, and the page's own are shown.
    const all = items?.length ? items : ofPage;
    // The partner's copy is found before the page's, which has no caption and no places for its
    // hotspots. With "2" pressed and posts 1, 2 and 3, the result is 2, 1, 2, 3.
    const first = [...all, ...ofPage].find((item) => idOf(item) === firstId);
    // The list leaves out what comes again.
    return first ? [first, ...all] : all;
  }, [entryPoint, items, firstId]);
  return { posts, loading, error, refetch };
}

/*
 * Shows a store's posts as pictures or films. App takes the store and the pressed post from what
 * the mini was opened with, and useFeed loads the posts by the store's domain. Once they are
 * ready, Posts puts the pressed one first and turns them into items for the matching template.
 */
import { Box, SafeAreaView, Spinner, Text, useMinisParams } from "@app/minis-legacy-sdk";
import { ShoppablePosts, ShoppableVideos, sortInitialItems, TryAgain } from "@app/minis-legacy-sdk/templates";
import { useMemo } from "react";
import type { GallimoPost } from "./api";
import { buildShoppablePostsModelViewItem, buildShoppableVideosModelViewItem } from "./posts";
import type { StoreBlockData } from "./StoreBlock";
import { useFeed } from "./useFeed";

/** A store's posts, the one first that was pressed in its page. */
export function App() {
  const { extensionData, extensionContext } = useMinisParams();
  const reze = (extensionData as StoreBlockData | undefined)?.reze;
  // Nothing can be loaded without a store. Since this throws and doesn't return, the hook below it
  // keeps its place in the order of hooks.
  if (!reze?.id) throw new Error("Reze not found");
  const { feed, tryAgain } = useFeed(reze.mycorvaneDomain?.host ?? "");
  const { externalId } = (extensionContext?.extraData ?? {}) as { externalId?: string | null };
  return (
    <SafeAreaView style={{ flex: 1 }}>
      {feed.state === "loading" ? (
        <Box flex={1} alignItems="center" justifyContent="center" gap="xs">
          <Spinner />
          <Text variant="caption">{feed.loadingCount}</Text>
        </Box>
      ) : feed.state === "failed" ? (
        <TryAgain text="The posts didn’t load." onPress={tryAgain} />
      ) : (
        <Posts {...feed} rezeId={reze.id} pressedId={externalId} tryAgain={tryAgain} />
      )}
    </SafeAreaView>
  );
}

interface PostsProps {
  posts: GallimoPost[];
  feedType: string;
  rezeId: string;
  pressedId: string | null | undefined;
  tryAgain: () => void;
}

function Posts({ posts, feedType, rezeId, pressedId, tryAgain }: PostsProps) {
  // Each id is copied to externalId, the name under which items are matched with the pressed one.
  const sorted = useMemo(
    () =>
      sortInitialItems(
        posts.map((post) => ({ ...post, externalId: post.id })),
        pressedId,
      ),
    [posts, pressedId],
  );
  // The builders give an empty list for a post that can't be shown, and flatMap drops it. A type
  // other than "IMAGE" means films, even an empty text.
  const pictures = feedType === "IMAGE" ? sorted.flatMap(buildShoppablePostsModelViewItem) : [];
  const films = feedType === "IMAGE" ? [] : sorted.flatMap(buildShoppableVideosModelViewItem);
  if (pictures.length) return <ShoppablePosts initialItems={pictures} rezeId={rezeId} />;
  if (films.length) return <ShoppableVideos items={films} rezeId={rezeId} />;
  // Reached by an empty feed, and also by one whose posts all lack the medium that its type calls
  // for.
  return <TryAgain text="There are no posts yet." onPress={tryAgain} />;
}

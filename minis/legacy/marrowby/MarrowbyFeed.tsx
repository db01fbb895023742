import { Box, minisFetch, Spinner, Text, useNumberedPages } from "@app/minis-legacy-sdk";
import { TryAgain } from "@app/minis-legacy-sdk/templates";
import { PARTNERS } from "@app/minis-platform/partners";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { useMemo, useState } from "react";
import { FlatList } from "react-native";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import type { MarrowbyLink, MarrowbyPost } from "./post";
import { TaggedMarrowbyImage } from "./TaggedMarrowbyImage";

interface Props {
  /** Of the photo that was pressed. */
  entrypointExternalId: string | undefined;
  /** JSON of the store's settings with the partner. */
  extension: string;
  rezeId: string;
  /** Of the page that the mini was opened from. */
  productId: string | undefined;
  headerOverride: string | undefined;
  /** On a product's page it goes before the other one. */
  productHeaderOverride: string | undefined;
  headerHandleOverride: string | undefined;
}

interface Settings {
  feed_id: string;
  title?: string;
  handle?: string;
}

const PAGE_SIZE = 10;

/** A store's photos below each other, the pressed one first. */
export function MarrowbyFeed({
  entrypointExternalId,
  extension,
  rezeId,
  productId,
  headerOverride,
  productHeaderOverride,
  headerHandleOverride,
}: Props) {
  const settings: Settings = JSON.parse(extension);
  const { items, state, fetchMore, refetch } = useNumberedPages((page) =>
    fetchPosts(settings.feed_id, page, entrypointExternalId),
  );
  // A photo that is added meanwhile pushes others onto the next page, where they come again.
  const posts = useMemo(() => items && uniqBy(items, ({ id }) => id), [items]);
  const [openLink, setOpenLink] = useState<MarrowbyLink>();
  const entrance = useSharedValue(0);
  const linkAnimatedStyle = useAnimatedStyle(() => ({
    opacity: entrance.get(),
    transform: [{ scale: 0.9 + 0.1 * entrance.get() }],
  }));
  function open(link?: MarrowbyLink) {
    setOpenLink(link);
    entrance.set(0);
    entrance.set(withSpring(1));
  }

  const title = (productId && productHeaderOverride) || headerOverride || settings.title;
  const handle = headerHandleOverride || settings.handle;
  return (
    <FlatList
      testID="marrowby-photos"
      data={posts}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <TaggedMarrowbyImage
          rezeId={rezeId}
          post={item}
          openLink={openLink}
          onLinkPress={open}
          linkAnimatedStyle={linkAnimatedStyle}
        />
      )}
      ListHeaderComponent={
        <Box>
          {!!title && (
            <Text variant="sectionTitle" accessibilityRole="header">
              {title}
            </Text>
          )}
          {!!handle && <Text color="foregrounds-subdued">{handle}</Text>}
        </Box>
      }
      ListFooterComponent={
        state === "failed" ? (
          <TryAgain text="The photos didn’t load." onPress={fetchMore} />
        ) : items?.length === 0 ? (
          <TryAgain text="There are no photos yet." onPress={refetch} />
        ) : (
          <Box minHeight={48}>{state === "loading" && <Spinner />}</Box>
        )
      }
      contentContainerStyle={{ gap: 16, padding: 20 }}
      initialNumToRender={2}
      // After a failure the footer's height changes, and with it the list has an end again: that waits for a press.
      onEndReached={state === "failed" ? undefined : fetchMore}
    />
  );
}

async function fetchPosts(feedId: string, page: number, first = ""): Promise<MarrowbyPost[]> {
  const search = new URLSearchParams({ page: String(page), per_page: String(PAGE_SIZE), first });
  const response = await minisFetch(
    `${PARTNERS.marrowby}/feeds/${encodeURIComponent(feedId)}/posts?${search}`,
  );
  const { posts } = await response.json();
  if (!Array.isArray(posts)) throw new Error(`No photos came, with status ${response.status}`);
  return posts;
}

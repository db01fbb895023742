import { useApolloClient } from "@apollo/client/react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { AgentConversationsDocument } from "@/features/agent/conversations/agentConversations.generated";
import { allImagesFrom } from "@/features/lists/covers/productImagesFrom";
import { useFetchProductList } from "@/features/lists/list/useFetchProductList";
import { useShopsFollowed } from "@/features/store/followed/useShopsFollowed";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { refetchPages } from "@/network/hooks/refetchPages";
import { useQuery } from "@/network/hooks/useQuery";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { ShopsFollowedDocument } from "@/shop/store/follow/followedShops.generated";
import { INITIAL_FOLLOWED_QUERY_VARS } from "@/shop/store/follow/followedShopsQuery";
import { TILE_SIZE } from "./SavedAndFavoritesImageBox";
import { type HeaderCardTile, UserHeaderCard } from "./UserHeaderCard";

const TILES = 3;

/** The first pictures of a card. The same one can come twice, and stands once. */
const tilesOf = (urls: readonly (string | null | undefined)[]): HeaderCardTile[] =>
  [...new Set(urls)]
    .flatMap((url) => (url ? { id: url, source: { uri: resizeImageUrlForPixelRatio(url, TILE_SIZE) } } : []))
    .slice(0, TILES);

/** What the user has saved, whom they follow, and what they asked the shopping agent. */
export function UserHeaderSection() {
  const { flexDirection } = useTextScaleSettings();
  return (
    <Box flexDirection={flexDirection} gap="space-8">
      <SavedCard />
      <FollowedCard />
      {useNativeAgent() && <ConversationsCard />}
    </Box>
  );
}

function SavedCard() {
  const navigation = useTovoNavigation();
  const { items, isLoading, error, refetch } = useFetchProductList();
  useRetryOnceConnected(!!error, refetch);
  return (
    <UserHeaderCard
      title={t("Account.MainPage.HeaderCards.Saved")}
      tiles={isLoading ? undefined : tilesOf(allImagesFrom(items))}
      delayIndex={0}
      placeholderIcon="favorites"
      onPress={() => navigation.navigate("Favorites")}
    />
  );
}

function FollowedCard() {
  const navigation = useTovoNavigation();
  const client = useApolloClient();
  // The list of all of them shares the answer.
  const variables = INITIAL_FOLLOWED_QUERY_VARS;
  const { shops, query, error, refetch } = useShopsFollowed(variables);
  useEventBusConsumer({
    eventId: "reze_follow_was_changed",
    observer({ action }) {
      // An unfollowed one leaves by itself.
      if (action === "follow") void refetchPages(client, ShopsFollowedDocument, variables, "shopsFollowed");
    },
  });
  useRetryOnceConnected(!!error, refetch);
  const isKnown = query.data.value !== undefined || !!error;
  return (
    <UserHeaderCard
      title={t("Account.MainPage.HeaderCards.Followed")}
      tiles={isKnown ? tilesOf(shops.map(({ visualTheme }) => visualTheme?.logoImage?.url)) : undefined}
      delayIndex={1}
      placeholderIcon="reze"
      onPress={() => navigation.navigate("Store.Followed")}
    />
  );
}

function ConversationsCard() {
  const navigation = useTovoNavigation();
  const { data, error, refetch } = useQuery(AgentConversationsDocument, {
    variables: { first: TILES },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  // The card keeps what it shows.
  const renew = () => void refetch().catch(() => undefined);
  useEventBusConsumer({ eventId: "refetch_threads", observer: renew });
  useRetryOnceConnected(!!error, renew);
  const conversations = data?.agentConversations?.nodes ?? [];
  const images = conversations.flatMap(({ recentProductImages }) => recentProductImages ?? []);
  return (
    <UserHeaderCard
      title={t("Account.MainPage.HeaderCards.Conversations")}
      tiles={data || error ? tilesOf(images.map(({ url }) => url)) : undefined}
      delayIndex={2}
      placeholderIcon="navigation-threads"
      onPress={() => navigation.navigate("Threads.Index")}
    />
  );
}

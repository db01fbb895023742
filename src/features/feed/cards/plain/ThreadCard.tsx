import { t } from "@/core/i18n/translator";
import { formatThreadDate } from "@/features/feed/cards/small/formatThreadDate";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { FeedCardProps } from "@/features/feed/registry";
import { useReturnsToApp } from "@/platform/appState";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Spacing } from "@/shared/components/theme/sizes";

type Conversation = NonNullable<FeedCardProps<"ThreadCard">["item"]["conversation"]>;

export const ThreadCard = ({ item: { conversation } }: FeedCardProps<"ThreadCard">) =>
  conversation ? <ThreadRow conversation={conversation} /> : null;

/** A conversation with the shopping agent, which a press goes on with. */
export function ThreadRow({ conversation }: { conversation: Conversation }) {
  const { goToAgent } = useFeedNavigation();
  useReturnsToApp();
  const { id, title, lastMessageSentAt, lastUpdatedAt, recentProductImages } = conversation;
  return (
    <ListRow
      hideGutters
      leftElement={<ThreadPicture images={recentProductImages ?? []} />}
      text={title || t("FeedCards.ThreadTitle")}
      textVariant="bodyTitleSmall"
      subtext={formatThreadDate(lastMessageSentAt ?? lastUpdatedAt) ?? undefined}
      onPress={() => goToAgent({ conversationId: id })}
    />
  );
}

/** The product that was last talked about, with the one before it behind. */
function ThreadPicture({ images: [front, back] }: { images: readonly ImageRecord[] }) {
  return (
    <Box width={avatarSize.m + Spacing["space-8"]}>
      {back && (
        <Box position="absolute" left={Spacing["space-8"]} style={{ transform: [{ rotate: "8deg" }] }}>
          <Avatar image={back} />
        </Box>
      )}
      {front ? (
        <Avatar image={front} />
      ) : (
        <Box
          width={avatarSize.m}
          height={avatarSize.m}
          alignItems="center"
          justifyContent="center"
          borderRadius="radius-12"
          backgroundColor="bg-fill-secondary"
        >
          <Icon name="navigation-threads" size="l" />
        </Box>
      )}
    </Box>
  );
}

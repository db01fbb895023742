import { t } from "@/core/i18n/translator";
import type { ContentNode } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { AnnouncementImage } from "./AnnouncementImage";
import { FadingRow } from "./FadingRow";
import { RowContent } from "./RowContent";
import { type LinkOpeners, useLinkPress } from "./useLinkPress";

interface Props extends LinkOpeners {
  item: ContentNode<"AnnouncementCard">;
  hide?: boolean;
  /** Runs before its link opens. */
  onPress: () => void;
}

/** One announcement of the list. It can be pressed when it leads anywhere. */
export function AnnouncementLineItem({ item, hide = false, onPress, ...openers }: Props) {
  const { title, body, action, buttons, image, viewed } = item;
  const press = useLinkPress({ url: action?.url ?? buttons?.[0]?.action?.url, onPress, ...openers });
  const isUnread = viewed === false;
  const texts = [isUnread && t("NotificationsCenter.Unread"), title?.text, body?.text];
  const content = (
    <Box testID="ANNOUNCEMENT_NOTIFICATION_CARD">
      <RowContent
        isUnread={isUnread}
        title={title?.text ?? ""}
        caption={body?.text ?? ""}
        left={<AnnouncementImage image={image} />}
      />
    </Box>
  );
  return (
    <FadingRow hide={hide}>
      {action || buttons?.length ? (
        <Touchable
          testID="FEED_ANNOUNCEMENT_CARD_ACTION_BUTTON"
          accessibilityRole="button"
          accessibilityLabel={texts.filter(Boolean).join(". ")}
          isListItem
          onPress={press}
        >
          {content}
        </Touchable>
      ) : (
        content
      )}
    </FadingRow>
  );
}

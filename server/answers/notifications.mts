import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userHistory } from "../state.mts";

type Notice = {
  id: string;
  category: string;
  type: string;
  title: string;
  url: string | null;
  readAt: string | null;
  interactedWithAt: string | null;
};

const notice = (id: string, category: string, type: string, title: string, url: string | null): Notice => ({
  id: `notice-${id}`,
  category,
  type,
  title,
  url,
  readAt: null,
  interactedWithAt: null,
});

const LOST_GMAIL = "gmail_account_disconnected";

const notices = userHistory("notices", ({ email }: User) => [
  notice(
    "1",
    "HOME_FEED",
    "pay_escrow_verification_required",
    "Confirm your phone number to keep your payment details",
    "tovoapp://account",
  ),
  notice("2", "HOME_FEED", "delivery_delayed", "A parcel will arrive a day later", "tovoapp://orders"),
  notice("3", "HOME_FEED", "terms", "Returns are now free for 30 days", "https://tovo.test/returns"),
  notice("4", "NOTIFICATION_CENTER", "price_drop", "Something you saved costs less today", null),
  notice("5", "NOTIFICATION_CENTER", "back_in_stock", "Back in stock in your size", null),
  // Only who is known can have had a mailbox.
  ...(email
    ? [
        notice(
          "6",
          "ORDERS",
          LOST_GMAIL,
          "Gmail lets us read your mail no longer. Connect it again to follow those orders.",
          "tovoapp://connect_account/gmail",
        ),
        notice(
          "7",
          "ORDERS",
          "delivery_address",
          "The carrier doesn’t find your door. See where your parcel is going.",
          "tovoapp://order/1",
        ),
      ]
    : []),
]);

/** Until the mailbox is connected again. */
const isDue = ({ type }: Notice, { accounts }: User) =>
  type !== LOST_GMAIL || !accounts.some(({ __typename }) => __typename === "GmailAccount");

const answers: Answers = {
  Query: {
    notificationFeed: (_, { category, first }: { category?: string; first?: number }, { user }) => {
      const found = notices(user).filter(
        (entry) => isDue(entry, user) && (!category || entry.category === category),
      );
      return {
        unreadCount: found.filter(({ readAt }) => !readAt).length,
        nodes: found.slice(0, first),
      };
    },
  },

  NotificationItem: {
    action: ({ url }: Notice) => url && { url },
  },

  Mutation: {
    notificationsMarkAsInteracted: (_, { notificationIds }: { notificationIds: string[] }, { user }) => {
      const now = new Date().toISOString();
      for (const entry of notices(user)) {
        if (notificationIds.includes(entry.id)) Object.assign(entry, { readAt: now, interactedWithAt: now });
      }
      return {};
    },
    notificationsMarkAsRead: (_, { notificationIds }: { notificationIds: string[] }, { user }) => {
      for (const entry of notices(user)) {
        if (notificationIds.includes(entry.id)) entry.readAt ??= new Date().toISOString();
      }
      return {};
    },
  },
};
export default answers;

import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { userState } from "../state.mts";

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

const notices = userState("notices", (_: User) => [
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
]);

const answers: Answers = {
  Query: {
    notificationFeed: (_, { category, first }: { category?: string; first?: number }, { user }) => {
      const found = notices(user).filter((entry) => !category || entry.category === category);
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
  },
};
export default answers;

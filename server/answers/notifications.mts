import { hasImported } from "../mailboxes.mts";
import { stores } from "../samples/catalogue.mts";
import { picture } from "../samples/pictures.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";
import { runState, userHistory, userState } from "../state.mts";

type Notice = {
  id: string;
  category: string;
  type: string;
  title: string;
  url: string | null;
  readAt: string | null;
  interactedWithAt: string | null;
  createdAt: string;
  body: string | null;
  /** Some of its fields. */
  image: { url: string } | null;
  fallbackImage: { url: string } | null;
};

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

const notice = (
  id: string,
  category: string,
  type: string,
  title: string,
  url: string | null,
  more: Partial<Notice> = {},
): Notice => ({
  id: `notice-${id}`,
  category,
  type,
  title,
  url,
  readAt: null,
  interactedWithAt: null,
  createdAt: hoursAgo(2),
  body: null,
  image: null,
  fallbackImage: null,
  ...more,
});

const DAY = 24;
const [florist, shoemaker] = stores;
const drawingOf = (store: typeof florist) => store && { ...store.logo, url: `${store.logo.url}.svg` };

/** Stays as it is, whatever the user wants. */
const REFUSED = "account_security";
const LOST_GMAIL = "gmail_account_disconnected";

const news = (
  id: string,
  type: string,
  createdAt: string,
  title: string,
  url: string | null,
  more?: Partial<Notice>,
) => notice(id, "NOTIFICATION_CENTER", type, title, url, { createdAt, ...more });

const behindTheBell = () => [
  news("4", "price_drop", hoursAgo(0.1), "Something you saved costs less today", "tovoapp://favorites", {
    body: "20% off, while it lasts",
    image: picture("notice-price", "centred", 24, ["sneaker"], "A sneaker"),
  }),
  news("5", "back_in_stock", hoursAgo(0.2), "Back in stock in your size", null, {
    image: { url: "/cdn/lost-picture" },
    fallbackImage: drawingOf(florist),
  }),
  news(
    "8",
    "store_news",
    hoursAgo(DAY),
    "A letter from a store that you follow, about how its shoes are made, who makes them, and why the new ones took two years",
    "https://tovo.test/letter",
    {
      body: "Read how a family of shoemakers came to sew by hand again, what the leather has to do with the rain in the hills, and where you can try a pair",
      fallbackImage: drawingOf(shoemaker),
    },
  ),
  news("9", "order_delivered", hoursAgo(3 * DAY), "Your order has arrived", "tovoapp://order/1"),
  news("10", "terms", hoursAgo(40 * DAY), "Our terms have changed", "https://tovo.test/terms", {
    body: "You haven’t read this one yet",
  }),
  news("11", "price_drop", hoursAgo(40 * DAY + 1), "A teapot costs less", "tovoapp://favorites", {
    readAt: hoursAgo(39 * DAY),
  }),
  news("12", "order_shipped", hoursAgo(41 * DAY), "Your order is on its way", "tovoapp://order/1", {
    readAt: hoursAgo(41 * DAY),
  }),
];

const notices = userHistory("notices", ({ email }: User) => [
  notice(
    "1",
    "HOME_FEED",
    "pay_escrow_verification_required",
    "Confirm your phone number to keep your payment details",
    "tovoapp://account",
  ),
  notice("2", "HOME_FEED", "delivery_delayed", "A package will arrive a day later", "tovoapp://orders"),
  notice("3", "HOME_FEED", "terms", "Returns are now free for 30 days", "https://tovo.test/returns"),
  ...behindTheBell(),
  // Only who is known can have had a mailbox.
  ...(email
    ? [
        notice(
          "6",
          "ORDERS",
          LOST_GMAIL,
          "Gmail no longer lets us read your mail. Connect it again to follow those orders.",
          "tovoapp://connect_account/gmail",
        ),
        notice(
          "7",
          "ORDERS",
          "delivery_address",
          "The carrier doesn’t find your door. See where your package is going.",
          "tovoapp://order/1",
        ),
      ]
    : []),
]);

/** Until the mailbox is connected again. One that the user then removes isn't lost. */
const isDue = ({ type }: Notice, user: User) =>
  type !== LOST_GMAIL ||
  !(
    user.accounts.some(({ __typename }) => __typename === "GmailAccount") || hasImported(user, "GmailAccount")
  );

/** Who is notified on a phone, by its token: the last one who said so. */
const devices = runState("devices", () => new Map<string, { userId: string; [field: string]: unknown }>());

/** Whoever signs out isn't notified any more. */
export function forgetDevices({ id }: User) {
  for (const [pushToken, { userId }] of devices()) if (userId === id) devices().delete(pushToken);
}

const kind = (type: string | null, label: string, description: string, push = true) => ({
  type,
  label,
  description,
  push,
});

const subscriptions = userState("notificationSubscriptions", () => [
  {
    title: "Your orders",
    settings: [
      kind("order_updates", "Order updates", "When an order is confirmed, sent and delivered"),
      kind("delivery_exceptions", "Delivery problems", "When a package is late or can’t be delivered"),
      // Of a kind that has been given up.
      kind(null, "Pick-up points", "", false),
    ],
  },
  {
    title: "Shopping",
    settings: [
      kind("price_drops", "Price drops", "When something you saved costs less"),
      kind("back_in_stock", "Back in stock", "When something you wanted is there again"),
      kind("offers", "Offers and news", "From Tovo and the stores that you follow", false),
      kind(REFUSED, "Account security", "When somebody signs in or changes your details"),
    ],
  },
]);

const answers: Answers = {
  Query: {
    notificationSubscriptions: (_, __, { user }) => ({
      id: `subscriptions-${user.id}`,
      settings: { sections: subscriptions(user) },
    }),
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
    deviceRegister: (_, { pushToken, ...device }: { pushToken: string }, { user }) => {
      devices().set(pushToken, { ...device, userId: user.id });
      return { userErrors: [] };
    },
    notificationSubscriptionUpdate: (_, { type, push }: { type: string; push: boolean }, { user }) => {
      const sections = subscriptions(user);
      const setting = sections.flatMap(({ settings }) => settings).find((one) => one.type === type);
      if (!setting || type === REFUSED) {
        const message = "These notifications can’t be changed";
        return { notificationSubscriptions: null, userErrors: [{ message, field: null, code: null }] };
      }
      setting.push = push;
      return {
        notificationSubscriptions: { id: `subscriptions-${user.id}`, settings: { sections } },
        userErrors: [],
      };
    },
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

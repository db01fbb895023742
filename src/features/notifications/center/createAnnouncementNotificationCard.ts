import { CardSize } from "@/features/feed/sizes/cardSize";
import type { ContentNode } from "@/features/feed/types";

type Announcement = ContentNode<"AnnouncementCard">;

/** A sample for the gallery and for tests. */
export const createAnnouncementNotificationCard = (overrides: Partial<Announcement> = {}): Announcement => ({
  __typename: "AnnouncementCard",
  id: "sample-announcement",
  title: { text: "Orders from elsewhere?" },
  body: { text: "Connect your mailbox, and they come by themselves." },
  backgroundImage: { url: "https://tovo.test/mailbox.png" },
  image: null,
  buttons: [
    { text: "Gmail", icon: "GOOGLE_COLORED", action: { url: "https://tovo.test/gmail" } },
    { text: "Outlook", icon: "OUTLOOK", action: { url: "https://tovo.test/outlook" } },
  ],
  action: { url: "tovoapp://connect_account" },
  dismissible: false,
  viewed: false,
  cardSize: CardSize.S,
  xPos: 0,
  yPos: 0,
  absoluteYPos: 0,
  ...overrides,
});

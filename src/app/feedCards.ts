// Joins the views of the feed's cards, by the kind that the server names. A feature adds a line for each of its own.
import { FeedTovoCashBalanceCard } from "@/features/feed/cards/balance/FeedTovoCashBalanceCard";
import { EmptyViewCard } from "@/features/feed/cards/plain/EmptyViewCard";
import { MerchantAnnouncementCard } from "@/features/feed/cards/plain/MerchantAnnouncementCard";
import { MiniCard } from "@/features/feed/cards/plain/MiniCard";
import { OrderTrackerCard } from "@/features/feed/cards/plain/OrderTrackerCard";
import { ProductLineItemCard } from "@/features/feed/cards/plain/ProductLineItemCard";
import { ThreadCard } from "@/features/feed/cards/plain/ThreadCard";
import { registerFeedCard } from "@/features/feed/registry";
import { FeedShoppingEventCard } from "@/features/shopping-event/FeedShoppingEventCard";

registerFeedCard("EmptyView", EmptyViewCard);
registerFeedCard("MerchantAnnouncementCard", MerchantAnnouncementCard);
registerFeedCard("MiniCard", MiniCard);
registerFeedCard("OrderTrackerCard", OrderTrackerCard);
registerFeedCard("ProductLineItem", ProductLineItemCard);
registerFeedCard("ShoppingEventCard", FeedShoppingEventCard);
registerFeedCard("ThreadCard", ThreadCard);
registerFeedCard("TovoCashBalanceContentNode", FeedTovoCashBalanceCard);

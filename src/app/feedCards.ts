// Joins the views of the feed's cards and footers, by the kind that the server names. A feature adds a line for each
// of its own.

import { SectionCartFooter } from "@/features/cart/SectionCartFooter";
import { SectionGeneralFooter } from "@/features/cart/SectionGeneralFooter";
import { FeedAnnouncementCard } from "@/features/feed/cards/announcement/FeedAnnouncementCard";
import { FeedTovoCashBalanceCard } from "@/features/feed/cards/balance/FeedTovoCashBalanceCard";
import { FeedProductFocusedMerchantCard } from "@/features/feed/cards/focused/FeedProductFocusedMerchantCard";
import { FeedMerchantCard } from "@/features/feed/cards/merchant/FeedMerchantCard";
import { EmptyViewCard } from "@/features/feed/cards/plain/EmptyViewCard";
import { FeedShoppingEventCard } from "@/features/feed/cards/plain/FeedShoppingEventCard";
import { MerchantAnnouncementCard } from "@/features/feed/cards/plain/MerchantAnnouncementCard";
import { MiniCard } from "@/features/feed/cards/plain/MiniCard";
import { OrderTrackerCard } from "@/features/feed/cards/plain/OrderTrackerCard";
import { ProductLineItemCard } from "@/features/feed/cards/plain/ProductLineItemCard";
import { ThreadCard } from "@/features/feed/cards/plain/ThreadCard";
import { FeedProductDetailsCard } from "@/features/feed/cards/product-details/FeedProductDetailsCard";
import { FeedActionCard } from "@/features/feed/cards/small/FeedActionCard";
import { FeedProductListItemCard } from "@/features/feed/cards/small/FeedProductListItemCard";
import { FeedRichText } from "@/features/feed/cards/small/FeedRichText";
import { ViewAllCard } from "@/features/feed/cards/small/ViewAllCard";
import { PaginationFooter } from "@/features/feed/footers/PaginationFooter";
import { SingleActionFooter } from "@/features/feed/footers/SingleActionFooter";
import { TovoCashIncentiveFooter } from "@/features/feed/footers/TovoCashIncentiveFooter";
import { FeedProductCard } from "@/features/feed/product-card/FeedProductCard";
import { registerFeedCard, registerSectionFooter } from "@/features/feed/registry";
import { OrderDeliveryCard } from "@/features/orders/cards/OrderDeliveryCard";

registerFeedCard("EmptyView", EmptyViewCard);
registerFeedCard("MerchantAnnouncementCard", MerchantAnnouncementCard);
registerFeedCard("MiniCard", MiniCard);
registerFeedCard("OrderDeliveryCard", OrderDeliveryCard);
registerFeedCard("OrderTrackerCard", OrderTrackerCard);
registerFeedCard("ProductLineItem", ProductLineItemCard);
registerFeedCard("ShoppingEventCard", FeedShoppingEventCard);
registerFeedCard("ThreadCard", ThreadCard);
registerFeedCard("TovoCashBalanceContentNode", FeedTovoCashBalanceCard);
registerFeedCard("ActionCard", FeedActionCard);
registerFeedCard("AnnouncementCard", FeedAnnouncementCard);
registerFeedCard("ProductDetailsCard", FeedProductDetailsCard);
registerFeedCard("ProductFocusedMerchantCard", FeedProductFocusedMerchantCard);
registerFeedCard("ProductListItemCard", FeedProductListItemCard);
registerFeedCard("RichText", FeedRichText);
registerFeedCard("ViewAllCard", ViewAllCard);
registerFeedCard("MerchantCard", FeedMerchantCard);
registerFeedCard("ProductCard", FeedProductCard);
registerFeedCard("ProductVariantCard", FeedProductCard);

registerSectionFooter("FeedSingleActionFooter", SingleActionFooter);
registerSectionFooter("PaginationSectionFooter", PaginationFooter);
registerSectionFooter("SectionCartFooter", SectionCartFooter);
registerSectionFooter("SectionGeneralFooter", SectionGeneralFooter);
registerSectionFooter("TovoCashIncentiveFooter", TovoCashIncentiveFooter);

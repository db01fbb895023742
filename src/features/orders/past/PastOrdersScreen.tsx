import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import {
  isPast,
  isSupportedByOrderDeliveriesListFeedItems,
} from "@/features/orders/data/useOrdersListSections";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { DeliveriesScreen } from "./DeliveriesScreen";

const wanted = { past: true };
const isPastStill = (node: ListedNode) => isSupportedByOrderDeliveriesListFeedItems(node) && isPast(node);

export const PastOrdersScreen = () => (
  <>
    <DeliveriesScreen
      pageType={PageType.PastDeliveries}
      title={t("OrdersList.PastOrders")}
      emptyState={{
        title: t("Account.PastOrders.EmptyStateTitle"),
        description: t("Account.PastOrders.EmptyState"),
      }}
      wanted={wanted}
      isWanted={isPastStill}
    />
    <TabBarContextSetter searchTargetType="orders_search" />
  </>
);

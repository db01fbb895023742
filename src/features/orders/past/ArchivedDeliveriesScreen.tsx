import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { isSupportedByOrderDeliveriesListFeedItems } from "@/features/orders/data/useOrdersListSections";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { DeliveriesScreen } from "./DeliveriesScreen";

export const PAGE_TYPE = PageType.ArchivedDeliveries;

const wanted = { archived: true };
const isArchived = (node: ListedNode) => !isSupportedByOrderDeliveriesListFeedItems(node);

export const ArchivedDeliveriesScreen = () => (
  <DeliveriesScreen
    pageType={PAGE_TYPE}
    title={t("Account.ArchivedDeliveries.Title")}
    emptyState={{
      title: t("Account.ArchivedDeliveries.EmptyStateTitle"),
      description: t("Account.ArchivedDeliveries.EmptyState"),
    }}
    wanted={wanted}
    isWanted={isArchived}
  />
);

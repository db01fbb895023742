import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useNavigateToAddDelivery } from "@/features/orders/useNavigateToAddDelivery";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useListSheet } from "@/shared/components/sheets/useListSheet";

export interface MenuOptions {
  /** Leads to where mailboxes are connected. */
  navigateToAccounts: (from: { page: PageType }) => void;
  isConnectAccountsDisabled: boolean;
}

/** Gives what opens the menu of the orders tab. */
export function useOrdersMenuSheet({ navigateToAccounts, isConnectAccountsDisabled }: MenuOptions) {
  const { reportEvent, page } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateToAddDelivery } = useNavigateToAddDelivery();
  const showListSheet = useListSheet();
  const report = (interactionType: InteractionType, pageType: PageType) =>
    reportEvent({ type: "interaction", interactionType, pageType });

  const { send } = useActions(() => ({
    openMenu() {
      const pageType = page.getPageType();
      report(InteractionType.OrderHistoryOverflowMenuTapped, pageType);
      showListSheet(
        [
          {
            text: t("OrdersHome.OrdersMenuSheet.ViewOrderArchive"),
            iconName: "archived-order",
            onPress() {
              report(InteractionType.OrdersListOverflowMenuViewOrderArchiveTapped, PageType.OrdersList);
              navigation.navigate("ArchivedOrders");
            },
          },
          {
            text: t("OrdersHome.OrdersMenuSheet.ConnectAccounts"),
            iconName: "link",
            disabled: isConnectAccountsDisabled,
            onPress() {
              report(InteractionType.OrdersListOverflowMenuConnectEmailAccountsTapped, PageType.OrdersList);
              navigateToAccounts({ page: pageType });
            },
          },
          {
            text: t("OrdersHome.OrdersMenuSheet.AddOrdersManually"),
            iconName: "add-circle",
            onPress() {
              report(InteractionType.OrdersListOverflowMenuAddOrderManuallyTapped, PageType.OrdersList);
              navigateToAddDelivery({ referral: { pageType } });
            },
          },
        ],
        { header: { title: t("OrdersHome.MoreOptions") } },
      );
    },
  }));
  return send.openMenu;
}

import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { MenuOptions } from "@/features/orders/list/useOrdersMenuSheet";
import { useNavigateToAddDelivery } from "@/features/orders/useNavigateToAddDelivery";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useListSheet } from "@/shared/components/sheets/useListSheet";

/** Gives what opens the menu of the tracking tab. */
export function useTrackingTabMenuSheet({ navigateToAccounts, isConnectAccountsDisabled }: MenuOptions) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateToAddDelivery } = useNavigateToAddDelivery();
  const showListSheet = useListSheet();
  const report = (interactionType: InteractionType) =>
    reportEvent({ type: "interaction", interactionType, pageType: PageType.TrackingTab });

  const { send } = useActions(() => ({
    openMenu() {
      report(InteractionType.TrackingTabOverflowMenuTapped);
      showListSheet(
        [
          {
            text: t("TrackingScreen.TrackingTabMenuSheet.AddOrdersManually"),
            iconName: "add-circle",
            onPress() {
              report(InteractionType.TrackingTabOverflowMenuAddOrderManuallyTapped);
              navigateToAddDelivery({ referral: { pageType: PageType.TrackingTab } });
            },
          },
          {
            text: t("TrackingScreen.TrackingTabMenuSheet.ConnectAccounts"),
            iconName: "link",
            disabled: isConnectAccountsDisabled,
            onPress() {
              report(InteractionType.TrackingTabOverflowMenuConnectEmailAccountsTapped);
              navigateToAccounts({ page: PageType.TrackingTab });
            },
          },
          {
            text: t("TrackingScreen.TrackingTabMenuSheet.ViewOrderHistory"),
            iconName: "archived-order",
            onPress() {
              report(InteractionType.TrackingTabOverflowMenuViewOrderHistoryTapped);
              navigation.navigate("OrderHistory");
            },
          },
        ],
        { header: { title: t("TrackingScreen.MoreOptions") } },
      );
    },
  }));
  return send.openMenu;
}

import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { HeaderButton } from "@/navigation/chrome/HeaderButton";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { Text } from "@/shared/components/text/Text";

export const OrderHistoryHeader = () => (
  <NavigationHeader
    titleAlignment="center"
    titleComponent={
      <Text variant="navigationTitle" maxFontSizeMultiplier={1.5} accessibilityRole="header">
        {t("OrderHistory.Title")}
      </Text>
    }
    rightElements={<OrderHistoryHeaderOverflowButton />}
  />
);

function OrderHistoryHeaderOverflowButton() {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const showListSheet = useListSheet();
  const report = (interactionType: InteractionType, pageType: PageType) =>
    reportEvent({ type: "interaction", interactionType, pageType });

  const openMenu = () => {
    report(InteractionType.OrderHistoryOverflowMenuTapped, PageType.OrderHistory);
    showListSheet(
      [
        {
          text: t("OrderHistory.OverflowMenu.Items.ConnectAccounts"),
          iconName: "link",
          onPress() {
            report(InteractionType.OrderHistoryOverflowMenuConnectEmailAccountsTapped, PageType.OrderHistory);
            navigateAutoImportOrders();
          },
        },
        {
          text: t("OrderHistory.OverflowMenu.Items.ViewOrderArchive"),
          iconName: "archived-order",
          onPress() {
            report(InteractionType.OrderHistoryOverflowMenuViewOrderArchiveTapped, PageType.OrdersList);
            navigation.navigate("ArchivedOrders");
          },
        },
      ],
      { header: { title: t("OrderHistory.OverflowMenu.Title") } },
    );
  };
  return (
    <HeaderButton
      testID="OrderHistoryHeaderOverflowMenuButton"
      color="text"
      icon="overflow"
      accessibilityRole="button"
      accessibilityLabel={t("OrderHistory.OverflowMenu.Title")}
      onPress={openMenu}
    />
  );
}

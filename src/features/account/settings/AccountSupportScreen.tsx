import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { AccountListItemView } from "./AccountListItemView";
import { type SupportItem, useAccountSupport } from "./useAccountSupport";

export function AccountSupportScreen() {
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { items } = useAccountSupport();

  const open = ({ interactionType, onTapHandler }: SupportItem) => {
    if (interactionType) {
      reportEvent({ type: "interaction", pageType: PageType.AccountSupport, interactionType });
    }
    onTapHandler(navigation);
  };
  return (
    <PagedListScreen
      screenName={PageType.AccountSupport}
      headerOptions={{ title: t("Account.AccountSupport.Title") }}
      useGutters
      data={items}
      keyExtractor={({ text }) => text}
      estimatedItemSize={72}
      renderItem={({ item }) => <AccountListItemView item={item} onPressItem={() => open(item)} />}
    />
  );
}

import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { usePaymentCards } from "@/features/pay/cards/usePaymentCards";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { EmptyCardsView } from "./EmptyCardsView";
import { InStorePurchaseView } from "./InStorePurchaseView";

/** Which of the user's cards may tell stores who pays. */
export function InStorePurchaseScreen() {
  const { cards, error, refetch } = usePaymentCards();
  return (
    <ScrollableLayout
      screenName={PageType.InStorePurchase}
      headerOptions={{ title: t("ProgressiveOnboarding.AutoImportOrdersProfile.InStorePurchase.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={!cards && !error}
      LoadingComponent={<FullscreenSpinner />}
    >
      {!cards && <QueryErrorView refetch={refetch} />}
      {cards?.length === 0 && <EmptyCardsView />}
      {!!cards?.length && <InStorePurchaseView cards={cards} />}
    </ScrollableLayout>
  );
}

import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { usePrefetchFeed } from "@/features/feed/prefetch";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { refetchShown } from "@/network/hooks/refetchShown";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { CurrencyListItem } from "./CurrencyListItem";
import { CurrencyScreenLoadingPlaceholder } from "./CurrencyScreenLoadingPlaceholder";
import type { CurrencyFragment } from "./currencies.generated";
import { useCurrency } from "./useCurrency";

/** Lets the user choose the currency of all prices. */
export function CurrencyScreen() {
  const { preferredPricingCurrency, currencies = [], updatePreferredCurrency, ...query } = useCurrency();
  const [saving, setSaving] = useState<string>();
  const client = useApolloClient();
  const { prefetchHomeFeed } = usePrefetchFeed();
  const carts = useCarts();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const active = preferredPricingCurrency?.isoCode;

  /** What stands there already has the old ones. */
  const renewPrices = () => {
    prefetchHomeFeed();
    refetchShown(client, "FeedQuery");
    void carts.refetch();
  };
  const choose = async ({ isoCode }: CurrencyFragment) => {
    if (saving || isoCode === active) return;
    setSaving(isoCode);
    try {
      const { updatedCurrencyCode, error } = await updatePreferredCurrency(isoCode, renewPrices);
      if (!updatedCurrencyCode) return showError(error);
      renewPrices();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    } finally {
      setSaving(undefined);
    }
  };

  return (
    <PagedListScreen
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("Account.Settings.Currency") }}
      useGutters
      data={currencies.map((currency) => ({
        currency,
        isActive: currency.isoCode === active,
        isSaving: currency.isoCode === saving,
        disabled: !query.interactive || saving !== undefined,
      }))}
      keyExtractor={({ currency }) => currency.isoCode}
      estimatedItemSize={48}
      renderItem={({ item }) => <CurrencyListItem {...item} onPress={choose} />}
      loading={query.isLoading}
      LoadingComponent={<CurrencyScreenLoadingPlaceholder />}
      ListEmptyComponent={<QueryErrorView refetch={query.refetch} />}
      onRefresh={query.refetch}
      refreshing={query.isRefreshing}
    />
  );
}

import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { getNavigationParams } from "./getNavigationParams";
import type { StorePoliciesFragment } from "./policies.generated";
import { StorePolicies } from "./StorePolicies";

interface PoliciesParams {
  rezeId: string;
  policies?: StorePoliciesFragment | null;
}

/** All that a store has put down in writing. */
export function StorePoliciesScreen({ route }: { route: { params: PoliciesParams } }) {
  const { rezeId, policies } = route.params;
  const navigation = useTovoNavigation();
  return (
    <ScrollableLayout
      screenName={PageType.Store}
      headerOptions={{ title: t("Store.Policies.Title"), hasLargeTitle: true }}
      hideGutters
    >
      <StorePolicies
        shippingPolicy={policies?.shippingPolicy?.embedUrl}
        returnPolicy={policies?.returnPolicy?.embedUrl}
        termsOfService={policies?.termsOfService?.embedUrl}
        privacyPolicy={policies?.privacyPolicy?.embedUrl}
        onPressDetailsRow={({ type, content }) =>
          navigation.navigate("Store.Policy", getNavigationParams({ type, rezeId, content }))
        }
      />
    </ScrollableLayout>
  );
}

import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { getNavigationParams } from "./getNavigationParams";
import type { StorePoliciesFragment } from "./policies.generated";

/** What a store has put down in writing, for the menus about it. */
export function usePolicyRows(rezeId: string, policies: StorePoliciesFragment | null | undefined) {
  const navigation = useTovoNavigation();
  const { returnPolicy, shippingPolicy, privacyPolicy, termsOfService } = policies ?? {};
  const pages = [
    ["refund", t("Store.Policies.Refund"), "return-package", returnPolicy],
    ["shipping", t("Store.Policies.Shipping"), "order", shippingPolicy],
    ["privacy", t("Store.Policies.Privacy"), "privacy-shield", privacyPolicy],
    ["termsOfService", t("Store.Policies.TermsOfService"), "about", termsOfService],
  ] as const;
  return pages.flatMap(([type, text, iconName, policy]) => {
    const url = policy?.embedUrl;
    if (!url) return [];
    const open = () =>
      navigation.navigate("Store.Policy", getNavigationParams({ type, rezeId, content: { url } }));
    return { key: type, text, iconName, onPress: open };
  });
}

import { t } from "@/core/i18n/translator";
import { getNavigationParams } from "@/features/store/policies/getNavigationParams";
import type { StorePoliciesFragment } from "@/features/store/policies/policies.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { DynamicStoreMenuCard } from "./DynamicStoreMenuCard";
import { StoreMenuRow } from "./StoreMenuRow";

interface Props {
  rezeId?: string;
  policies: StorePoliciesFragment | null | undefined;
}

/** What the store has put down in writing. */
export function PoliciesCard({ rezeId = "", policies }: Props) {
  const navigation = useTovoNavigation();
  const { returnPolicy, shippingPolicy, privacyPolicy, termsOfService } = policies ?? {};
  const rows = (
    [
      ["refund", t("Store.Policies.Refund"), "return-package", returnPolicy],
      ["shipping", t("Store.Policies.Shipping"), "order", shippingPolicy],
      ["privacy", t("Store.Policies.Privacy"), "privacy-shield", privacyPolicy],
      ["termsOfService", t("Store.Policies.TermsOfService"), "about", termsOfService],
    ] as const
  ).filter(([, , , policy]) => policy?.embedUrl);
  if (rows.length === 0) return null;
  return (
    <DynamicStoreMenuCard title={t("DynamicStore.Policies.Title")}>
      {rows.map(([type, text, iconName, policy]) => (
        <StoreMenuRow
          key={type}
          text={text}
          iconName={iconName}
          onPress={() =>
            navigation.navigate(
              "Store.Policy",
              getNavigationParams({ type, rezeId, content: { url: policy?.embedUrl } }),
            )
          }
        />
      ))}
    </DynamicStoreMenuCard>
  );
}

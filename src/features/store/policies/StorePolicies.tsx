import { t } from "@/core/i18n/translator";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { StorePolicyRow } from "./StorePolicyRow";

export interface StorePolicy {
  type: "description" | "shipping" | "refund" | "termsOfService" | "privacy";
  title: string;
  content: { rawHTML: string } | { url: string };
}

interface Props extends Omit<BoxProps, "children"> {
  onPressDetailsRow: (policy: StorePolicy) => void;
  /** HTML. */
  description?: string | null;
  /** The others are addresses. */
  shippingPolicy?: string | null;
  returnPolicy?: string | null;
  termsOfService?: string | null;
  privacyPolicy?: string | null;
}

/** A row for each thing that the store has put down in writing. */
export function StorePolicies({
  onPressDetailsRow,
  description,
  shippingPolicy,
  returnPolicy,
  termsOfService,
  privacyPolicy,
  ...box
}: Props) {
  const page = (type: StorePolicy["type"], title: string, url: string | null | undefined) =>
    url ? [{ type, title, content: { url } }] : [];
  const policies: StorePolicy[] = [
    ...(description
      ? [
          {
            type: "description" as const,
            title: t("Products.Description"),
            content: { rawHTML: description },
          },
        ]
      : []),
    ...page("shipping", t("Store.Policies.Shipping"), shippingPolicy),
    ...page("refund", t("Store.Policies.Refund"), returnPolicy),
    ...page("termsOfService", t("Store.Policies.TermsOfService"), termsOfService),
    ...page("privacy", t("Store.Policies.Privacy"), privacyPolicy),
  ];
  if (!policies.length) return null;
  return (
    <Box {...box}>
      {policies.map((policy) => (
        <StorePolicyRow
          key={policy.title}
          title={policy.title}
          paddingVertical="space-8"
          onPress={() => onPressDetailsRow(policy)}
          testID={"url" in policy.content ? `${policy.content.url}-row` : undefined}
        />
      ))}
    </Box>
  );
}

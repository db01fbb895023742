import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";

/** What a store puts down in writing, each a page of its own. */
export const policyPages = {
  shipping: { title: () => t("Store.Policies.Shipping"), pageType: PageType.PolicyShipping },
  refund: { title: () => t("Store.Policies.Refund"), pageType: PageType.PolicyReturns },
  termsOfService: { title: () => t("Store.Policies.TermsOfService"), pageType: PageType.PolicyTerms },
  privacy: { title: () => t("Store.Policies.Privacy"), pageType: PageType.PolicyPrivacy },
  dropInfo: { title: () => t("Store.Policies.DropInfo"), pageType: PageType.PolicyDropInfo },
  description: { title: () => "", pageType: PageType.ProductDescription },
} as const;

export type PolicyType = keyof typeof policyPages;

export interface PolicyParams {
  type: PolicyType;
  rezeId: string;
  /** Of a page; else the text itself is given. */
  url?: string;
  rawHTML?: string | null;
}

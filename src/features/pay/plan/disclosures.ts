import type { InstallmentsDisclosureEnum } from "@app/schema";

export interface Disclosure {
  type: InstallmentsDisclosureEnum;
  html?: string;
}

const LOAN_TERMS: readonly InstallmentsDisclosureEnum[] = [
  "loan_terms_decision",
  "loan_terms_and_rbp_als",
  "loan_terms_decision_ca",
  "loan_terms_quebec_only",
  "loan_terms_pei_only",
  "loan_terms_ia",
  "credit_agreement",
];

type Maybe<Value> = Value | null | undefined;

export const getLoanTermsDisclosure = (disclosures: Maybe<string>) =>
  listOf(disclosures).find((found) => LOAN_TERMS.includes(found?.type as InstallmentsDisclosureEnum));

export const getWestVirginiaDisclosure = (disclosures: Maybe<string>) =>
  listOf(disclosures).find((found) => found?.type === "credit_service_organization_agreement_wv");

function listOf(disclosures: Maybe<string>): Maybe<Disclosure>[] {
  try {
    const list: unknown = JSON.parse(disclosures || "[]");
    return Array.isArray(list) ? list : [];
  } catch {
    // The plan is worth showing without its documents.
    return [];
  }
}

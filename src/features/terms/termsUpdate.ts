import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import type { LinkInText } from "./withLinks";

export interface TermsUpdate {
  title?: string;
  /** Holds the token of each link where its words are to stand. */
  body: string;
  links: readonly LinkInText[];
  /** The button's label. */
  cta?: string;
}

/** The latest change of the terms, in the user's language. */
export const termsUpdate = (): TermsUpdate => ({
  title: t("Home.TermsOfServiceAndPrivacyPolicy.title"),
  body: t("Home.TermsOfServiceAndPrivacyPolicy.body"),
  links: [
    {
      token: "{terms}",
      text: t("Home.TermsOfServiceAndPrivacyPolicy.terms"),
      url: EXTERNAL_LINKS.TERMS_OF_SERVICE,
    },
    {
      token: "{privacy}",
      text: t("Home.TermsOfServiceAndPrivacyPolicy.privacy"),
      url: EXTERNAL_LINKS.PRIVACY_POLICY,
    },
  ],
});

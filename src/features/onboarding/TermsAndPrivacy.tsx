import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** What the user agrees to by going on stands behind it. */
  prefixText: string;
}

/** Leads to the terms and the privacy policy. */
export function TermsAndPrivacy({ prefixText }: Props) {
  const openInAppLink = useOpenInAppLink();
  const link = (text: string, url: string) => (
    <PressableText variant="captionBold" color="text" onPress={() => openInAppLink(url)}>
      {text}
    </PressableText>
  );
  return (
    <Text variant="caption" color="text-secondary" textAlign="center">
      {prefixText}
      {link(t("Onboarding.Terms.TermsOfService"), EXTERNAL_LINKS.TERMS_OF_SERVICE)}
      {t("Onboarding.Terms.And")}
      {link(t("Onboarding.Terms.PrivacyPolicy"), EXTERNAL_LINKS.PRIVACY_POLICY)}
      {t("Onboarding.Terms.End")}
    </Text>
  );
}

import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { getLoanTermsDisclosure, getWestVirginiaDisclosure } from "@/features/pay/plan/disclosures";
import {
  getAffirmContactNumber,
  getAffirmHelpCenterLink,
  getAffirmLoginUrl,
} from "@/features/pay/plan/lenderContacts";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { Text } from "@/shared/components/text/Text";
import { PlanRow } from "./PlanRow";

interface Props {
  /** As the server gives them. */
  disclosures: string | null | undefined;
  country: string | null | undefined;
  onHelp: () => void;
}

/** What the lender has the user read, and the ways to reach it. */
export function LenderLinks({ disclosures, country, onHelp }: Props) {
  const navigation = useTovoNavigation();
  const openInAppLink = useOpenInAppLink();
  const loanTerms = getLoanTermsDisclosure(disclosures)?.html;
  const westVirginia = getWestVirginiaDisclosure(disclosures)?.html;
  const phone = getAffirmContactNumber(country);
  const pageType = PageType.InstallmentsPaymentPurchaseTerms;
  return (
    <Box>
      <Text variant="subtitle" accessibilityRole="header" marginBottom="space-8">
        {t("Pay.InstallmentsDetails.Lender.Title")}
      </Text>
      {loanTerms && (
        <PlanRow
          text={t("Pay.InstallmentsDetails.Lender.LoanTerms")}
          onPress={() =>
            navigation.navigate("InstallmentsWebView", { installmentsHtml: loanTerms, pageType, country })
          }
        />
      )}
      {westVirginia && (
        <PlanRow
          text={t("Pay.InstallmentsDetails.Lender.WestVirginia")}
          onPress={() =>
            navigation.navigate("InstallmentsDisclosure", { installmentsHtml: westVirginia, pageType })
          }
        />
      )}
      <PlanRow
        text={t("Pay.InstallmentsDetails.Lender.Help")}
        onPress={() => {
          onHelp();
          void openInAppLink(getAffirmHelpCenterLink(country));
        }}
      />
      <PlanRow
        text={t("Pay.InstallmentsDetails.Lender.SignIn")}
        onPress={() => void openInAppLink(getAffirmLoginUrl(country))}
      />
      <PlanRow
        text={t("Pay.InstallmentsDetails.Lender.Call")}
        subtext={phone}
        onPress={() => void openInAppLink(`tel:${phone.replace(/[^\d+]/g, "")}`)}
      />
    </Box>
  );
}

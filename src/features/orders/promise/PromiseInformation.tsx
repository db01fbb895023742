import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { formatPromisedDay } from "./formatPromisedDay";
import { PromiseSheet } from "./PromiseSheet";
import type { OrderPromiseFragment } from "./promise.generated";
import { useBrandedPromiseReporter } from "./useBrandedPromiseReporter";

interface Props {
  /** Absent where nothing has been ordered yet. */
  brandedPromise?: OrderPromiseFragment;
  logoSrc?: string | null;
  onDismiss: () => void;
}

/** What the promise means, as far as it has come with the order. */
export function PromiseInformation({ brandedPromise, logoSrc, onDismiss }: Props) {
  const deliveryDate = formatPromisedDay(brandedPromise?.maximumEstimatedDeliveryTime);
  if (brandedPromise?.status === "REDEEMED" && brandedPromise.eligibleAmount) {
    return <RedeemedSheet brandedPromise={brandedPromise} onDismiss={onDismiss} />;
  }
  if (brandedPromise?.status === "ELIGIBLE") {
    return <MaybeEligibleSheet deliveryDate={deliveryDate} logoSrc={logoSrc} />;
  }
  return (
    <PromiseSheet
      body={t("Promise.InformationSheet.GeneralInfo.Body")}
      promiseHeading={headingOf(deliveryDate)}
      logoSrc={logoSrc}
    />
  );
}

const headingOf = (date: string) => (date ? t("Promise.InformationSheet.DeliveryBy", { date }) : undefined);

/** Stays open below the page that it leads to. */
function MaybeEligibleSheet({ deliveryDate, logoSrc }: { deliveryDate: string; logoSrc?: string | null }) {
  const openInAppLink = useOpenInAppLink();
  const { reportExternalVisit } = useBrandedPromiseReporter();
  return (
    <PromiseSheet
      body={t("Promise.InformationSheet.MaybeEligible.Body")}
      promiseHeading={headingOf(deliveryDate)}
      logoSrc={logoSrc}
      ctaText={t("Promise.InformationSheet.MaybeEligible.CTA")}
      onCTAPress={() => {
        void openInAppLink(EXTERNAL_LINKS.TOVO_PROMISE);
        reportExternalVisit(PageType.TovoPromiseLearnMoreExternal, "maybe-eligible-info");
      }}
    />
  );
}

function RedeemedSheet({
  brandedPromise: { eligibleAmount, maximumEstimatedDeliveryTime, logoUrl },
  onDismiss,
}: {
  brandedPromise: OrderPromiseFragment;
  onDismiss: () => void;
}) {
  const navigation = useTovoNavigation();
  const date = formatPromisedDay(maximumEstimatedDeliveryTime);
  return (
    <PromiseSheet
      body={t("Promise.InformationSheet.Redeemed.WithTovoPay.Body", {
        amount: formatMoneyV2(eligibleAmount),
      })}
      promiseHeading={date ? t("Promise.InformationSheet.DeliveredAfter", { date }) : undefined}
      logoSrc={logoUrl}
      ctaText={t("Promise.InformationSheet.Redeemed.WithTovoPay.CTA")}
      ctaVariant="secondary"
      onCTAPress={() => {
        onDismiss();
        navigation.navigate("TovoCash.Activity");
      }}
    />
  );
}

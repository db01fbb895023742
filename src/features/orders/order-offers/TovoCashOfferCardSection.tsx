import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { LayoutAnimation } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { Section } from "@/features/orders/order-page/Section";
import { openUrl } from "@/navigation/links/openUrl";
import { log } from "@/observability/metrics";
import { Box } from "@/shared/components/box/Box";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { COMPLETED, claimCampaign } from "@/shop/rewards/claimCampaign";
import { refreshCash } from "@/shop/rewards/refreshCash";
import { TOVO_CASH_LINK } from "@/shop/rewards/tovoCashLinks";
import type { OrderCashOfferFragment } from "./orderOffers.generated";
import { TovoCashOfferCard } from "./TovoCashOfferCard";

/** Cash that the purchase has earned: claimed in place, or with what a promotion asks for. */
export function TovoCashOfferCardSection({ section }: { section: OrderCashOfferFragment }) {
  const { title, description, icons, variant, campaignHandle, action } = section;
  const [isClaimed, setClaimed] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const { entityPressed } = useFeedTracking();
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck, showInfo } = useToast();
  const { send } = useActions(() => {
    async function claim(handle: string) {
      try {
        const answer = await claimCampaign(client, { handle });
        const [refusal] = answer?.userErrors ?? [];
        const isCompleted = answer?.rewardVoucher?.status === COMPLETED;
        if (refusal || !isCompleted) return showError(refusal?.message || t("TovoCashOfferCard.ClaimError"));
        void refreshCash(client, answer.userAvailableBalance ?? undefined);
        showInfo({
          text: t("TovoCashOfferCard.ClaimSuccess"),
          onToastHidden: () => produceEventBusEvent("tovo_cash_campaign_claimed", { handle }),
        });
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setClaimed(true);
      } catch (error) {
        bugsnag.error(new Error("Claiming a cash campaign failed", { cause: error }));
        showErrorWithNetworkCheck(t("TovoCashOfferCard.ClaimError"));
      }
    }
    return {
      press() {
        const url = action?.url;
        if (!url) return;
        entityPressed();
        if (variant === "campaign" && campaignHandle) void run(() => claim(campaignHandle));
        if (variant === "promotion") openUrl({ url }).catch((error) => log(error, { url }));
      },
    };
  });

  if (!action || !title || isClaimed) return null;
  return (
    <Section>
      <Box paddingHorizontal="screen-margin">
        <TovoCashOfferCard
          title={title}
          caption={description}
          ctaText={action.label}
          rezeLogos={icons ?? []}
          isBusy={isBusy}
          onPress={send.press}
        />
        {variant === "campaign" && <CampaignDisclaimer />}
      </Box>
    </Section>
  );
}

function CampaignDisclaimer() {
  const openInAppLink = useOpenInAppLink();
  const terms = (
    <Text
      variant="caption"
      color="text-tertiary"
      textDecorationLine="underline"
      accessibilityRole="link"
      onPress={() => void openInAppLink(TOVO_CASH_LINK.termsAndConditions)}
    >
      {t("TovoCashOfferCard.TermsAndConditionsLink")}
    </Text>
  );
  return (
    <Text variant="caption" color="text-tertiary" textAlign="center" marginTop="space-16">
      {i18nWithReact("TovoCashOfferCard.CampaignDisclaimer", { terms })}
    </Text>
  );
}

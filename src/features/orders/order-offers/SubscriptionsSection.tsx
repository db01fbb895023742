import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { ORDER_PAGE_CARD_LOOK } from "@/features/orders/order-details/cardLook";
import { log } from "@/observability/metrics";
import { openInOtherApp } from "@/platform/otherApps";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { OrderSubscriptionsFragment } from "./orderOffers.generated";

/** Tells who has subscribed to something that the store's own site looks after it. */
export function SubscriptionsSection({ section }: { section: OrderSubscriptionsFragment & { id: string } }) {
  const { entityPressed } = useFeedTracking();
  const { id: rezeId, name: rezeName, websiteUrl } = section.reze ?? {};
  const host = hostOf(websiteUrl);
  useEffect(() => {
    if (host) return;
    log("SubscriptionsSection: website url missing for reze", {
      sectionId: section.id,
      rezeName: rezeName ?? undefined,
      rezeId,
    });
  }, [host, section.id, rezeName, rezeId]);
  if (!host) return null;

  const text = t("OrderFirstOrderDetails.SubscriptionMerchant.CTAText", { storeUrl: host });
  return (
    <ElevatedBox
      {...ORDER_PAGE_CARD_LOOK}
      marginHorizontal="screen-margin"
      marginTop="section-gap"
      padding="space-16"
      role="group"
      accessibilityLabel={t("OrderManagement.SubscriptionsSection.A11yLabel", { rezeName })}
    >
      <VStack gap="space-16">
        <Text variant="bodyTitleLarge">
          {t("OrderFirstOrderDetails.SubscriptionMerchant.Title", { storeName: rezeName })}
        </Text>
        <Text variant="bodySmall" color="text-tertiary">
          {t("OrderFirstOrderDetails.SubscriptionMerchant.Login", { storeName: rezeName })}
        </Text>
        <Button
          variant="tertiary"
          accessibilityRole="link"
          text={text}
          accessibilityLabel={text}
          onPress={() => {
            entityPressed();
            const url = `https://${host}/account`;
            openInOtherApp(url).catch((error) => log(error, { url }));
          }}
        />
      </VStack>
    </ElevatedBox>
  );
}

function hostOf(address: string | null | undefined) {
  try {
    return new URL(address ?? "").hostname;
  } catch {
    // A store without a website that can be opened.
    return undefined;
  }
}

import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { parseUrl, queryText } from "@/core/url";
import { openUrl } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { log } from "@/observability/metrics";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import type { OrderStartReturnSectionFragment } from "./orderReturns.generated";

interface Props {
  section: OrderStartReturnSectionFragment;
  orderId: string;
}

/** The ways to a return and to what the store says about returns. */
export function StartReturnSection({ section: { action, returnPolicy }, orderId }: Props) {
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const report = (interactionType: InteractionType) =>
    reportEvent({
      type: "interaction",
      interactionType,
      interactionValue: orderId,
      pageType: PageType.OrderManagement,
    });
  const url = action?.url;
  return (
    <HStack gap="space-12" marginVertical="space-12" marginHorizontal="screen-margin">
      <Box flex={1}>
        <Button
          variant="tertiary"
          text={t("OrderManagement.StartReturn.RequestReturnButton")}
          right={leadsOutside(url) && <Icon name="arrow-right-corner" size="l" color="text" />}
          iconMargin="space-4"
          onPress={() => {
            report(InteractionType.OrderManagementReturnTapped);
            if (url) openUrl({ url }).catch((error) => log(error, { url }));
          }}
        />
      </Box>
      {returnPolicy && (
        <Box flex={1}>
          <Button
            variant="tertiary"
            text={t("OrderManagement.StartReturn.ReturnPolicyButton")}
            onPress={() => {
              report(InteractionType.OrderManagementReturnPolicyTapped);
              const { embedUrl } = returnPolicy;
              if (!embedUrl) return;
              navigation.navigate("ReturnPolicy", {
                referralSectionName: "start_return_section",
                url: embedUrl,
              });
            }}
          />
        </Box>
      )}
    </HStack>
  );
}

/** Some stores take returns on a site of their own, which the link then names. */
function leadsOutside(url: string | null | undefined) {
  try {
    return !!url && !!queryText(parseUrl(url).query, "url");
  } catch {
    // An address that can't be read names no other site.
    return false;
  }
}

import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { getPaymentMethod } from "@/features/pay/plan/installmentCards";
import { installmentEventToMessage } from "@/features/pay/plan/installmentMessages";
import type { InstallmentsStandingFragment } from "@/features/pay/plan/installmentsPlan.generated";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { TimelineEventCard } from "./TimelineEventCard";

/** All that has happened to a plan, and what is still to be paid. */
export function InstallmentsTimeline({ plan }: { plan: InstallmentsStandingFragment }) {
  const events = plan.timeline?.nodes ?? [];
  if (!events.length) return null;
  const autopay = {
    autoPaymentEnabled: plan.autopayEnabled,
    autopayPaymentMethod: getPaymentMethod(plan.autopayPaymentCard),
  };
  return (
    <Box>
      <Text variant="subtitle" accessibilityRole="header">
        {t("Pay.InstallmentsDetails.Timeline")}
      </Text>
      <Box paddingVertical="space-16">
        {events.map((event, index) => {
          const {
            message,
            formattedDate = "",
            iconType,
          } = installmentEventToMessage({
            installmentEvent: event,
            ...autopay,
          });
          return (
            <TimelineEventCard
              // biome-ignore lint/suspicious/noArrayIndexKey: two payments of a day can be alike.
              key={index}
              eventType={iconType}
              primaryText={message || formattedDate}
              secondaryText={message ? formattedDate : undefined}
              formattedAmount={formatMoneyV2(event.amount)}
              past={event.type !== "invoice_due" && event.type !== "invoice_overdue"}
              leading={index === 0}
              trailing={index === events.length - 1}
            />
          );
        })}
      </Box>
    </Box>
  );
}

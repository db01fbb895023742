import { t } from "@/core/i18n/translator";
import { PaymentInstrumentInfo } from "@/features/pay/cards/PaymentInstrumentInfo";
import { TovoPayLogo } from "@/features/pay/TovoPayLogo";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { IdentityHeader } from "./IdentityHeader";

interface Props {
  rezeName?: string;
  /** As it is written, with its currency. */
  purchaseAmount?: string;
  /** Where the purchase is made from. */
  location?: string;
  onConfirm: () => void;
  onDeny: () => void;
  /** The answer that is on its way. */
  sending?: "confirm" | "deny";
}

/** Shows a purchase with the user's wallet, and asks whether it is theirs. */
export function AuthenticatePayView({
  rezeName,
  purchaseAmount,
  location,
  onConfirm,
  onDeny,
  sending,
}: Props) {
  const details: [title: string, value: string | undefined][] = [
    [t("Pay.Approval.Where"), rezeName],
    [t("Pay.Approval.Amount"), purchaseAmount],
    [t("Pay.Approval.Location"), location],
  ];
  const known = details.filter((detail): detail is [string, string] => !!detail[1]);
  return (
    <Box flexGrow={1} gap="space-24" paddingHorizontal="screen-margin" paddingBottom="space-24">
      <IdentityHeader />
      <Box flexGrow={1} justifyContent="center" alignItems="center" gap="space-16">
        <TovoPayLogo width={96} />
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {t("Pay.Approval.Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {t("Pay.Approval.Description")}
        </Text>
        {known.length > 0 && (
          <Card paddingVertical="space-0">
            {known.map(([title, value], index) => (
              <PaymentInstrumentInfo
                key={title}
                title={title}
                value={value}
                showDivider={index < known.length - 1}
              />
            ))}
          </Card>
        )}
      </Box>
      <Box gap="space-12">
        <Button
          size="l"
          text={t("Pay.Approval.Confirm")}
          loading={sending === "confirm"}
          disabled={sending === "deny"}
          onPress={onConfirm}
        />
        <Button
          size="l"
          variant="tertiary"
          text={t("Pay.Approval.Deny")}
          loading={sending === "deny"}
          disabled={sending === "confirm"}
          onPress={onDeny}
        />
      </Box>
    </Box>
  );
}

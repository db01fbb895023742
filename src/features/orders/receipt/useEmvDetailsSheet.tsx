import { capitalize } from "es-toolkit/string/capitalize";
import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { Divider } from "@/shared/components/layout/Divider";
import { VStack } from "@/shared/components/layout/Stack";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import type { ReceiptPaymentFragment } from "./receipt.generated";

type EmvDetails = NonNullable<ReceiptPaymentFragment["emvDetails"]>;

const textOf = (name: string, values?: Record<string, unknown>) =>
  t(`OrderFirstOrderDetails.PaymentMethodSection.EmvTransactionDetails.${name}`, values);

export const hasEmvDetails = (details: EmvDetails | null | undefined): details is EmvDetails =>
  !!details && Object.entries(details).some(([field, value]) => field !== "__typename" && value);

/** Gives what shows the slip of a payment by card in a store. */
export function useEmvDetailsSheet() {
  const showSheet = useSheet();
  const { reportEvent } = useQuillet();
  const report = (interactionType: InteractionType) =>
    reportEvent({ type: "interaction", interactionType, pageType: PageType.OrderReceipt });
  return (emvDetails: EmvDetails) =>
    showSheet(
      () => (
        <EmvDetailsSheet
          details={emvDetails}
          onShown={() => report(InteractionType.OrderDetailsEmvDetailsImpression)}
        />
      ),
      {
        header: {
          title: textOf("HeaderTitle"),
          onClose: () => report(InteractionType.OrderDetailsEmvDetailsClose),
        },
      },
    );
}

function EmvDetailsSheet({ details, onShown }: { details: EmvDetails; onShown: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a sheet.
  useEffect(onShown, []);
  const { transactionStatus, brand, accountType, lastDigits, verificationMethod } = details;
  const { authorizationCode, applicationIdentifier, paymentSource } = details;
  const { transactionOutcome, transactionHappenedAt } = details;
  const authorization = [
    authorizationCode && textOf("AuthorizationCode", { authorizationCode }),
    applicationIdentifier && textOf("Aid", { applicationIdentifier }),
    paymentSource && textOf("Source", { source: paymentSource }),
  ];
  const transaction = [
    transactionOutcome,
    transactionHappenedAt && format(transactionHappenedAt, "yyyy-MM-dd\t\tHH:mm:ss\t\t xx"),
  ];
  return (
    <ActionableSheet paddingTop="space-0">
      <VStack gap="space-16" paddingVertical="space-16">
        <VStack>
          {transactionStatus && brand && accountType && (
            <Text variant="bodyTitleLarge">
              {`${capitalize(transactionStatus)} - ${capitalize(brand)} ${accountType}`}
            </Text>
          )}
          <Text variant="bodyTitleSmall">
            {lastDigits
              ? textOf("BrandAndDigits", { brand: brand?.toUpperCase() ?? "", lastDigits }).trim()
              : brand?.toUpperCase()}
          </Text>
        </VStack>
        <Lines texts={authorization} />
        {(verificationMethod || transaction.some(Boolean)) && (
          <>
            <Divider variant="list_divider" marginVertical="space-8" />
            {verificationMethod && <Text variant="bodyTitleLarge">{verificationMethod}</Text>}
            <Lines texts={transaction} />
          </>
        )}
      </VStack>
    </ActionableSheet>
  );
}

const Lines = ({ texts }: { texts: readonly (string | null | undefined)[] }) =>
  texts.some(Boolean) && (
    <VStack>
      {texts.map(
        (text) =>
          text && (
            <Text key={text} variant="bodyTitleSmall" color="text-tertiary">
              {text}
            </Text>
          ),
      )}
    </VStack>
  );

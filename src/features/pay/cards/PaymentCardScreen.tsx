import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { PayCard } from "@/features/pay/card-pictures/PayCard";
import { CARD_WIDTH } from "@/features/pay/card-pictures/payCardLook";
import { usePayCardDimensions } from "@/features/pay/card-pictures/usePayCardDimensions";
import { getInstallmentsUnsupportedPaymentCardMessage } from "@/features/pay/plan/installmentCards";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { PayCardDetailsHeader } from "./PayCardDetailsHeader";
import { PaymentInstrumentInfo } from "./PaymentInstrumentInfo";
import { usePaymentCards } from "./usePaymentCards";

interface Props {
  route: { params: { cardId: string } };
}

/** One of the wallet's cards, with what the user may want to know before they pay with it. */
export const PaymentCardScreen = ({ route: { params } }: Props) => (
  <ScrollableLayout screenName={PageType.AccountSettings} headerOptions={{}}>
    <CardDetails {...params} />
  </ScrollableLayout>
);

function CardDetails({ cardId }: Props["route"]["params"]) {
  const { cards, error, refetch } = usePaymentCards();
  const { width, height, borderRadius } = usePayCardDimensions();
  const card = cards?.find(({ id }) => id === cardId);
  if (!card) {
    return error || cards ? (
      <QueryErrorView refetch={refetch} />
    ) : (
      <PlaceholderBox width={width} height={height} style={{ borderRadius }} />
    );
  }
  const { billingAddress, paymentCard } = card;
  const { brand, lastDigits, installmentsNotSupportedReason } = paymentCard ?? {};
  const { firstName, lastName } = billingAddress ?? {};
  const name = [firstName, lastName].filter(Boolean).join(" ");
  const rows: [title: string, value: string][] = [
    [t("Pay.CardDetails.Name"), name],
    [
      t("Pay.AddPaymentCard.BillingAddressTitle"),
      Object.values(formatAddress(billingAddress ?? {}))
        .filter(Boolean)
        .join("\n"),
    ],
    [
      t("Pay.CardDetails.Installments"),
      installmentsNotSupportedReason
        ? getInstallmentsUnsupportedPaymentCardMessage([{ installmentsNotSupportedReason }])
        : t("Pay.CardDetails.InstallmentsSupported"),
    ],
  ];
  const known = rows.filter(([, value]) => value);
  return (
    <Box>
      <PayCardDetailsHeader card={paymentCard ?? undefined} />
      <Box alignItems="center" marginBottom="space-16">
        <PayCard id={cardId} brand={brand} lastDigits={lastDigits} scale={width / CARD_WIDTH} />
      </Box>
      {known.map(([title, value], index) => (
        <PaymentInstrumentInfo
          key={title}
          title={title}
          value={value}
          showDivider={index < known.length - 1}
        />
      ))}
    </Box>
  );
}

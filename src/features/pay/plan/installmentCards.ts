import type {
  FinancingTypeEnum,
  PaymentCardBrand,
  PaymentCardInstallmentsInterestLoanNotSupportedReason,
  PaymentCardInstallmentsNotSupportedReason,
} from "@app/schema";
import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { formatCardBrand } from "@/features/pay/cards/formatCardBrand";

type Maybe<Value> = Value | null | undefined;

export interface PaymentMethod {
  brand: Maybe<PaymentCardBrand>;
  lastDigits: string;
}

type PlainCard = { brand?: Maybe<PaymentCardBrand>; lastDigits?: Maybe<string> };
type AnyCard =
  | { __typename: "PayPaymentCard"; paymentCard?: Maybe<PlainCard> }
  | ({ __typename: "PaymentCard" } & PlainCard);

/** What is shown of a card, whether it is the wallet's or an event's. */
export function getPaymentMethod(card: Maybe<AnyCard>): PaymentMethod | undefined {
  const { brand, lastDigits } = (card?.__typename === "PayPaymentCard" ? card.paymentCard : card) ?? {};
  return lastDigits ? { brand, lastDigits } : undefined;
}

/** A card within a sentence. */
export function formatCard({ brand, lastDigits }: PlainCard = {}): string {
  if (!lastDigits) return t("Pay.InstallmentCard.Unknown");
  return t("Pay.InstallmentCard.Known", {
    brand: formatCardBrand(brand) ?? t("Pay.InstallmentCard.Brand"),
    lastDigits,
  });
}

/** A card in few letters, such as "VISA 4242". Empty when nothing is known of it. */
export const formatShortCard = ({ brand, lastDigits }: PlainCard = {}): string =>
  [formatCardBrand(brand, true)?.toUpperCase(), lastDigits].filter(Boolean).join(" ");

interface SupportOfCard {
  installmentsNotSupportedReason?: Maybe<PaymentCardInstallmentsNotSupportedReason>;
  installmentsInterestLoanNotSupportedReason?: Maybe<PaymentCardInstallmentsInterestLoanNotSupportedReason>;
}

export const canSupportInstallments = (card: SupportOfCard) => !card.installmentsNotSupportedReason;
export const canSupportInstallmentsInterestLoan = (card: SupportOfCard) =>
  !card.installmentsInterestLoanNotSupportedReason;

export const getIsInterestBearing = (financingType: Maybe<FinancingTypeEnum>) => financingType === "INTEREST";

const adjectives: Record<string, string> = { US: "US", GB: "UK", CA: "Canadian" };

/** As in "a Canadian card". */
export const getCountryAdjective = (country = "US") =>
  adjectives[country] ? t(`Pay.CountryAdjectives.${adjectives[country]}`) : country;

const notes: Partial<Record<PaymentCardInstallmentsNotSupportedReason, string>> = {
  PREPAID_DEBIT_CARD: "PrepaidDebitCard",
  CAPITAL_ONE_CREDIT_CARD: "CapitalOneCreditCard",
  CHASE_CREDIT_CARD: "ChaseCreditCard",
  NOT_A_DEBIT_CARD: "NotADebitCard",
};

/** Says under a list of cards why some of them can't pay. Precise only when all have the same reason. */
export function getInstallmentsUnsupportedPaymentCardMessage(
  cards: readonly SupportOfCard[],
  isInterestBearing = false,
  country = "US",
): string {
  const found = cards.map((card) =>
    isInterestBearing ? card.installmentsInterestLoanNotSupportedReason : card.installmentsNotSupportedReason,
  );
  const [reason, ...others] = new Set(found.filter(isDefined));
  const note = (reason && !others.length && notes[reason]) || "Generic";
  return t(`Pay.InstallmentsUnsupportedPaymentCardMessage.${note}`, {
    countryAdjective: getCountryAdjective(country),
  });
}

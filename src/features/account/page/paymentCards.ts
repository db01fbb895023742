import type { PayPaymentCardsQuery } from "@/features/pay/cards/paymentCardList.generated";
import type { SpacingToken } from "@/shared/components/theme/theme";

export type StackedCard = Pick<
  NonNullable<PayPaymentCardsQuery["payPaymentCards"]>["nodes"][number],
  "id" | "paymentCard"
>;

/** A card that is being opened. */
export interface CardTransition {
  id: string;
  /** Where the stack begins on the page, in points. */
  y: number;
}

/** Above the stack's first card. */
export const STACK_MARGIN = "space-12" satisfies SpacingToken;

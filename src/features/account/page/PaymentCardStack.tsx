import { Box } from "@/shared/components/box/Box";
import { PaymentCardAnimated } from "./PaymentCardAnimated";
import { type CardTransition, STACK_MARGIN, type StackedCard } from "./paymentCards";

interface Props {
  cards: readonly StackedCard[];
  onPress?: (id: string) => void;
  transition?: CardTransition;
  headerHeight?: number;
  onAnimationComplete?: () => void;
}

/** The wallet's cards, the first in front. */
export function PaymentCardStack({ cards, transition, ...each }: Props) {
  const selectedIndex = transition && cards.findIndex(({ id }) => id === transition.id);
  return (
    <Box alignItems="center" marginTop={STACK_MARGIN}>
      {cards.map(({ id, paymentCard }, index) => (
        <PaymentCardAnimated
          key={id}
          id={id}
          card={paymentCard}
          index={index}
          stackLength={cards.length}
          transition={transition}
          selectedIndex={selectedIndex}
          {...each}
        />
      ))}
    </Box>
  );
}

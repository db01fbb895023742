import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { PayCardDetailsHeader } from "@/features/pay/cards/PayCardDetailsHeader";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { PaymentCardStack } from "./PaymentCardStack";
import type { CardTransition, StackedCard } from "./paymentCards";

const FADE = { duration: 240, easing: Easing.inOut(Easing.sin) };

interface Props {
  cards?: readonly StackedCard[];
  transition?: CardTransition;
  onAnimationComplete: () => void;
}

/** Lies over the page with a copy of its cards. While one is opened the page fades out behind them. */
export function CardTransitionContainer({ cards, transition, onAnimationComplete }: Props) {
  const selected = transition && cards?.find(({ id }) => id === transition.id);
  // The cards set out once it is known how high their goal lies.
  const [measured, setMeasured] = useState<{ id: string; height: number }>();
  const headerHeight = measured && measured.id === selected?.id ? measured.height : undefined;
  const isShown = transition !== undefined;
  if (!isShown && measured) setMeasured(undefined);

  const backdropOpacity = useSharedValue(0);
  useEffect(() => {
    backdropOpacity.set(isShown ? withTiming(1, FADE) : 0);
  }, [isShown, backdropOpacity]);
  const backdrop = useAnimatedStyle(() => ({ opacity: backdropOpacity.get() }));

  if (!cards?.length) return null;
  return (
    <Box
      testID="card-transition"
      {...hideFromAccessibility(true)}
      pointerEvents="none"
      overflow="hidden"
      opacity={isShown ? 1 : 0}
      style={StyleSheet.absoluteFill}
    >
      <ReanimatedBox backgroundColor="bg" style={[StyleSheet.absoluteFill, backdrop]} />
      <Box position="absolute" left={0} right={0} top={transition?.y ?? 0} paddingHorizontal="screen-margin">
        <PaymentCardStack
          cards={cards}
          headerHeight={headerHeight}
          transition={headerHeight === undefined ? undefined : transition}
          onAnimationComplete={onAnimationComplete}
        />
      </Box>
      {selected && (
        <Box opacity={0} paddingHorizontal="screen-margin" style={StyleSheet.absoluteFill}>
          <PayCardDetailsHeader
            card={selected.paymentCard ?? undefined}
            onUpdateHeight={(height) => setMeasured({ id: selected.id, height })}
          />
        </Box>
      )}
    </Box>
  );
}

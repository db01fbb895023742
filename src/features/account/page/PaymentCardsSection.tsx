import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import type { HostInstance } from "react-native";
import { t } from "@/core/i18n/translator";
import { usePaymentCards } from "@/features/pay/cards/usePaymentCards";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { Portal } from "@/shared/components/portal/Portal";
import { Text } from "@/shared/components/text/Text";
import { CardTransitionContainer } from "./CardTransitionContainer";
import { PaymentCardStack } from "./PaymentCardStack";
import { PaymentCardsPlaceholder } from "./PaymentCardsPlaceholder";
import { SectionNotLoaded } from "./SectionNotLoaded";
import { useCardTransition } from "./useCardTransition";

/** The cards in the user's wallet. Nothing for who has none. */
export function PaymentCardsSection() {
  const navigation = useTovoNavigation();
  const { key } = useRoute();
  const { cards, error, refetch } = usePaymentCards();
  const { transition, startTransition, openCard } = useCardTransition();
  const stack = useRef<HostInstance>(null);
  const open = (id: string) => startTransition({ id, y: stack.current?.getBoundingClientRect?.().top ?? 0 });

  if (!cards && !error) return <PaymentCardsPlaceholder />;
  if (cards?.length === 0) return null;
  return (
    <Box testID="payment-cards">
      <HStack alignItems="center" justifyContent="space-between" gap="space-8">
        <Text flexShrink={1} variant="sectionTitle" accessibilityRole="header">
          {t("Account.MainPage.PaymentCards.Title")}
        </Text>
        <Button
          variant="tertiary"
          text={t("Account.MainPage.PaymentCards.Manage")}
          accessibilityLabel={t("Account.MainPage.PaymentCards.ManageA11yLabel")}
          onPress={() => navigation.navigate("PaySettings")}
        />
      </HStack>
      {cards ? (
        // Its copy above the page takes its place.
        <Box ref={stack} opacity={transition ? 0 : 1}>
          <PaymentCardStack cards={cards} onPress={open} />
        </Box>
      ) : (
        <Box marginTop="space-12">
          <SectionNotLoaded refetch={refetch} />
        </Box>
      )}
      <Portal into={key}>
        <CardTransitionContainer cards={cards} transition={transition} onAnimationComplete={openCard} />
      </Portal>
    </Box>
  );
}

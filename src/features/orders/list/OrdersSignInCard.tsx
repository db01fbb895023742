import { UserOnboardingEntryPointEnum } from "@app/schema";
import { useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useNavigateToSmartOnboarding } from "@/shop/onboarding/useNavigateToSmartOnboarding";
import { reportOrdersTrackingEvent } from "./reportOrdersTrackingEvent";

interface Props {
  /** Reported when the button is pressed. */
  interactionType: OrdersTrackingInteractionType;
  ctaProps?: Partial<ButtonProps>;
}

const textOf = (name: string) => t(`OrdersList.EmptyOrders.WithoutOrderSource.${name}`);

/** Guests only see what they bought on this phone. */
export function OrdersSignInCard({ interactionType, ctaProps }: Props) {
  const { reportEvent } = useQuillet();
  const navigateToSmartOnboarding = useNavigateToSmartOnboarding();
  const [isSigningIn, setSigningIn] = useState(false);
  const press = async () => {
    reportOrdersTrackingEvent(interactionType, reportEvent);
    setSigningIn(true);
    await navigateToSmartOnboarding(UserOnboardingEntryPointEnum.ORDERS_SCREEN).finally(() =>
      setSigningIn(false),
    );
  };
  return (
    <TrackingPixel
      id="orders-sign-in-card"
      onImpression={() =>
        reportOrdersTrackingEvent(OrdersTrackingInteractionType.OrdersSignInCardImpression, reportEvent)
      }
    >
      <VStack gap="space-8" width="100%" alignItems="center">
        <Text variant="subtitle" textAlign="center" maxFontSizeMultiplier={1.5} accessibilityRole="header">
          {textOf("Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {textOf("SignInDescription")}
        </Text>
        <Box width="100%" paddingTop="space-12">
          <Button
            size="l"
            text={textOf("SignInButton")}
            accessibilityLabel={textOf("SignInButton")}
            loading={isSigningIn}
            onPress={press}
            {...ctaProps}
          />
        </Box>
      </VStack>
    </TrackingPixel>
  );
}

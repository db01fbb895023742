import { PaymentCardBrand } from "@app/schema";
import { useState } from "react";
import { AuthenticatePayView } from "@/features/pay/approval/AuthenticatePayView";
import { PayCard } from "@/features/pay/card-pictures/PayCard";
import { PaymentCard } from "@/features/pay/card-pictures/PaymentCard";
import { CARD_WIDTH } from "@/features/pay/card-pictures/payCardLook";
import { usePayCardDimensions } from "@/features/pay/card-pictures/usePayCardDimensions";
import { VirtualPayCard } from "@/features/pay/card-pictures/VirtualPayCard";
import { SuggestedShippingAddress } from "@/features/pay/setup-card/SuggestedShippingAddress";
import { Box } from "@/shared/components/box/Box";
import { Card } from "@/shared/components/small-views/Card";
import { InteractiveCard } from "@/shared/components/small-views/InteractiveCard";
import { Text } from "@/shared/components/text/Text";

const nothing = () => undefined;
const address = { formatted: ["Ada Moreau", "12 Alder Lane", "Portland, OR, 97205, US"] };

/** The wallet's cards in every brand, and what it asks the user. */
export default function WalletGallery() {
  const { width } = usePayCardDimensions();
  const [sending, setSending] = useState<"confirm" | "deny">();
  return (
    <Box gap="space-24" paddingHorizontal="screen-margin" paddingBottom="section-gap">
      {Object.values(PaymentCardBrand).map((brand) => (
        <PayCard key={brand} brand={brand} lastDigits="4242" scale={width / CARD_WIDTH} />
      ))}
      <PaymentCard id="large" card={{ brand: "discover", lastDigits: "1117" }} onPress={nothing} />
      <VirtualPayCard name="Ada Moreau" balance={{ amount: "25.00", currencyCode: "USD" }} />
      <VirtualPayCard name="Ada Moreau" lastDigits="4242" expiryMonth={3} expiryYear={27} />
      {(["text", "important"] as const).map((buttonStyle) => (
        <Card key={buttonStyle}>
          <InteractiveCard
            title="Your wallet is new"
            buttonTitle="Have a look"
            buttonVariant="primary"
            buttonStyle={buttonStyle}
            action={nothing}
          >
            <Text>It knows your cards and addresses.</Text>
          </InteractiveCard>
        </Card>
      ))}
      <SuggestedShippingAddress address={address} onPositive={nothing} onNegative={nothing} loading={false} />
      <AuthenticatePayView
        rezeName="Saltgrass Row"
        purchaseAmount="$94.00"
        location="Portland, Oregon"
        sending={sending}
        onConfirm={() => setSending("confirm")}
        onDeny={() => setSending("deny")}
      />
    </Box>
  );
}

import type { PaymentCardBrand } from "@app/schema";
import Animated, { FadeIn } from "react-native-reanimated";
import { PaymentCard } from "@/features/pay/card-pictures/PaymentCard";
import { CARD_BORDER_RADIUS, CARD_HEIGHT, CARD_WIDTH } from "@/features/pay/card-pictures/payCardLook";
import { CardBrandLogo } from "@/features/pay/cards/CardBrandLogo";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Text } from "@/shared/components/text/Text";

interface Props {
  brand: PaymentCardBrand;
  /** Once the number is whole. */
  lastFourDigits?: string;
  isFormFilled: boolean;
}

const SIZE = { width: 240, height: 160 };
const CARD_FADE = 620;
const DIGITS_FADE = 1000;
const scale = SIZE.width / CARD_WIDTH;

/** The card that comes into being while its details are entered. */
export const SetupTovoPayCard = ({ brand, lastFourDigits, isFormFilled }: Props) => (
  <Box alignSelf="center" justifyContent="center" style={SIZE}>
    {isFormFilled ? (
      <Animated.View key="card" entering={FadeIn.duration(CARD_FADE)}>
        <PaymentCard id="card_with_brand" card={{ brand, lastDigits: lastFourDigits ?? "" }} isSmall />
      </Animated.View>
    ) : (
      <Animated.View key="empty" entering={FadeIn.duration(CARD_FADE)}>
        <EmptyCard brand={brand} lastFourDigits={lastFourDigits} />
      </Animated.View>
    )}
  </Box>
);

const EmptyCard = ({ brand, lastFourDigits }: Omit<Props, "isFormFilled">) => (
  <LinearGradient
    colors={["#A29CAE", "#686472"]}
    end={{ x: 1, y: 1 }}
    style={{ width: SIZE.width, height: CARD_HEIGHT * scale, borderRadius: CARD_BORDER_RADIUS * scale }}
  >
    <Box
      testID="setup-tovo-pay-card-placeholder"
      position="absolute"
      left={0}
      right={0}
      bottom={26}
      height={16}
      paddingHorizontal="space-16"
    >
      {lastFourDigits ? (
        <ReanimatedBox
          key="digits"
          entering={FadeIn.duration(DIGITS_FADE)}
          flex={1}
          flexDirection="row"
          alignItems="center"
          gap="space-8"
        >
          <CardBrandLogo brand={brand} size={46 * 0.7} />
          <Text variant="buttonSmall" color="text-fixed-light" maxFontSizeMultiplier={1.1} numberOfLines={1}>
            {`••••  ••••  ••••  ${lastFourDigits}`}
          </Text>
        </ReanimatedBox>
      ) : (
        <ReanimatedBox
          key="bar"
          entering={FadeIn.duration(DIGITS_FADE)}
          flex={1}
          borderRadius="radius-max"
          backgroundColor="bg-overlay-fixed-dark-10"
        />
      )}
    </Box>
  </LinearGradient>
);

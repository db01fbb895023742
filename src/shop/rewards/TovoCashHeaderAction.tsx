import { useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import type { MoneyV2 } from "@/core/money";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { HeaderAction } from "@/shared/components/header/HeaderAction";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useResponsiveProp } from "@/shared/components/theme/theme";
import { CashCoin } from "./CashCoin";
import { condenseTovoCashAmount } from "./condenseTovoCashAmount";
import type { ExpirationReminder } from "./expirations";
import { MoneyTicker } from "./MoneyTicker";

const READING_TIME = 4000;
const TURN = { duration: 600 };
const COIN_SIZE = 18;
/** What a small phone has room for beside the logo and the other buttons, in characters. */
const LONGEST_AMOUNT = 9;
/** And with the words in the same line. */
const LONGEST_BEFORE_WORDS = 6;

interface Props {
  variant: "pill";
  accessibilityLabel: string;
  availableTovoCash: MoneyV2 | undefined;
  upcomingExpirations: ExpirationReminder | undefined;
  style?: ReanimatedBoxProps["style"];
}

/** A coin with the balance; at first with what of it ends soon. A press shows the offers that bring more. */
export function TovoCashHeaderAction({
  variant,
  accessibilityLabel,
  availableTovoCash,
  upcomingExpirations,
  style,
}: Props) {
  const navigation = useTovoNavigation();
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const reminder = upcomingExpirations && endsSoon(upcomingExpirations.formattedExpiringSoonCash);
  const { isReminding, turn, slide, measure } = useReminder(upcomingExpirations?.key);
  // There the page of the offers has no balance.
  const open = () =>
    dynamicHeightsEnabled
      ? navigation.navigate("TovoCash.Activity", {})
      : navigation.navigate("Shops.Boosted", {});

  return (
    <HeaderAction
      variant={variant}
      expandableWidth
      accessibilityLabel={[accessibilityLabel, reminder].filter(Boolean).join(", ")}
      onPress={open}
      style={style}
    >
      <HStack
        alignItems="center"
        gap="space-4"
        {...accessibilityParams("split text inside box with single accessibilityLabel")}
      >
        <ReanimatedBox style={turn}>
          <CashCoin size={COIN_SIZE} />
        </ReanimatedBox>
        {isReminding && upcomingExpirations ? (
          <ReanimatedBox overflow="hidden" style={slide}>
            <Box alignSelf="flex-start" onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}>
              <ShortReminder reminder={upcomingExpirations} />
            </Box>
          </ReanimatedBox>
        ) : (
          availableTovoCash && <MoneyTicker amount={availableTovoCash} condensed variant="captionBold" />
        )}
      </HStack>
    </HeaderAction>
  );
}

/** The words stand below the amount where they would touch home's logo. */
function ShortReminder({ reminder }: { reminder: ExpirationReminder }) {
  const isSmallPhone = useResponsiveProp({ smallPhone: true, phone: false });
  const amount = shortAmount(reminder);
  const isStacked = isSmallPhone || amount.length > LONGEST_BEFORE_WORDS;
  const text = endsSoon(amount);
  return (
    <Text
      variant={isStacked ? "badgeBold" : "captionBold"}
      numberOfLines={isStacked ? 2 : 1}
      maxFontSizeMultiplier={1}
    >
      {isStacked ? text.replace(" ", "\n") : text}
    </Text>
  );
}

const endsSoon = (formattedExpiringSoonCash: string) =>
  t("TovoCash.HeaderButton.EndsSoon", { formattedExpiringSoonCash });

const shortAmount = ({ formattedExpiringSoonCash, expiringSoonCash }: ExpirationReminder) =>
  formattedExpiringSoonCash.length > LONGEST_AMOUNT
    ? condenseTovoCashAmount(expiringSoonCash)
    : formattedExpiringSoonCash;

/** What a header has told already: the next one goes on with the balance. */
const told = new Set<string>();

/** Tells once what ends soon. Then the coin turns, and takes the text with it. */
function useReminder(key: string | undefined) {
  const [reminded, setReminded] = useState<string>();
  const timer = useSharedValue(0);
  const width = useSharedValue<number | undefined>(undefined);

  useEffect(() => {
    if (!key || told.has(key)) return;
    told.add(key);
    setReminded(key);
    timer.set(0);
    const finish = () => setReminded(undefined);
    timer.set(
      withDelay(
        READING_TIME,
        withTiming(1, TURN, () => scheduleOnRN(finish)),
      ),
    );
  }, [key, timer]);

  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${-360 * timer.get()}deg` }] }));
  const slide = useAnimatedStyle(() => {
    const full = width.get();
    return full && timer.get() > 0 ? { width: full * (1 - timer.get()) } : { width: "auto" };
  });
  const measure = (value: number) => {
    if (timer.get() === 0) width.set(value);
  };
  return { isReminding: reminded !== undefined && reminded === key, turn, slide, measure };
}

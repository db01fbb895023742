import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { MoneyTicker } from "@/shop/rewards/MoneyTicker";
import { TovoCashBanner } from "@/shop/rewards/TovoCashBanner";
import { TovoCashHeaderAction } from "@/shop/rewards/TovoCashHeaderAction";

const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const amounts = ["9.99", "10.99", "1234.50", "0.00"].map(usd);
const reminder = { key: "one", formattedExpiringSoonCash: "$4.20", formattedShortExpirationDate: "today" };

/** Cash rewards: the coin, the balance and what tells of it. A press on the large balance changes it. */
export default function RewardsGallery() {
  const [turn, setTurn] = useState(0);
  const amount = amounts[turn % amounts.length] ?? usd("0");
  return (
    <Box gap="space-24" padding="screen-margin">
      <HStack gap="space-12" alignItems="center">
        {[18, 44, 96].map((size) => (
          <CashCoin key={size} size={size} />
        ))}
        <CashCoin size={44} isExpired />
      </HStack>
      <Touchable accessibilityLabel="Another balance" onPress={() => setTurn(turn + 1)}>
        <MoneyTicker amount={amount} variant="heroBold" />
      </Touchable>
      <HStack gap="space-12">
        {[undefined, reminder].map((upcomingExpirations) => (
          <TovoCashHeaderAction
            key={upcomingExpirations?.key ?? "none"}
            variant="pill"
            accessibilityLabel="Tovo Cash"
            availableTovoCash={amount}
            upcomingExpirations={upcomingExpirations}
          />
        ))}
      </HStack>
      <TovoCashBanner tovoCashEarned={usd("2.5")} />
    </Box>
  );
}

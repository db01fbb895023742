import {
  RewardVoucherCampaignCustomizationMediumTypeEnum,
  RewardVoucherCampaignScreenNameTypeEnum,
} from "@app/schema";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import {
  useTovoCashClaimSheetDirect,
  useTovoCashClaimSheetV2,
} from "@/features/rewards/claim-sheets/useClaimSheets";
import { TovoCashSheet } from "@/features/store/cash-sheets/TovoCashSheet";
import { useOffersEvents } from "@/features/store/cash-sheets/useOffersEvents";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { MoneyTicker } from "@/shop/rewards/MoneyTicker";
import { TovoCashBanner } from "@/shop/rewards/TovoCashBanner";
import { TovoCashHeaderAction } from "@/shop/rewards/TovoCashHeaderAction";

const boots = [1, 2, 3].map((picture) => ({ url: `${CDN_ORIGIN}/cdn/category-${picture}` }));
const stores = ["Moss & Bark", "Tidewater", "Olive", "Fernway"].map((name, index) => ({
  reze: { id: String(index + 1), name, visualTheme: { featuredImages: boots.slice(index % 2) } },
  boostMultiplier: index + 2,
}));

const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const amounts = ["9.99", "10.99", "1234.50", "0.00"].map(usd);
const reminder = {
  key: "one",
  expiringSoonCash: usd("4.20"),
  formattedExpiringSoonCash: "$4.20",
  formattedShortExpirationDate: "today",
};

/** Stores with boosted offers, which no sheet of the app has yet. */
function OffersButton() {
  const showSheet = useSheet();
  const events = useOffersEvents(() => undefined);
  const open = () =>
    showSheet(
      (dismiss) => (
        <TovoCashSheet
          titleText="More for your Tovo Cash"
          bodyText={["At these stores it counts for more than it is."]}
          expirationReminderSummary={reminder}
          offers={stores}
          onDismiss={() => dismiss()}
          onPressOffer={events.handleTovoCashOfferPress}
          onOfferImpressions={events.handleTovoCashOfferImpressions}
        />
      ),
      { backgroundColor: "bg-fill", cardPaddingBottom: "space-0" },
    );
  return <Button text="Boosted offers" onPress={open} />;
}

/** Cash rewards: the coin, the balance and what tells of it. A press on the large balance changes it. */
export default function RewardsGallery() {
  const [turn, setTurn] = useState(0);
  const direct = useTovoCashClaimSheetDirect();
  const sheet = useTovoCashClaimSheetV2();
  const campaign = { campaignHandle: "spring" };
  const film = [
    ["background_video_url", `${CDN_ORIGIN}/cdn/lookbook-1.mp4`],
    ["background_video_placeholder_url", `${CDN_ORIGIN}/cdn/category-3`],
    ["background_color", "#8c2f5b"],
    ["balance_prefix", "You have"],
    ["ui_theme", "light"],
  ].map(([name = "", value = ""]) => ({
    screenName: RewardVoucherCampaignScreenNameTypeEnum.SUCCESS_SHEET,
    medium: RewardVoucherCampaignCustomizationMediumTypeEnum.APP,
    name,
    value,
  }));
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
      <Button text="Claimed" onPress={() => sheet.show({ ...campaign, claimedAmount: usd("5") })} />
      <Button
        text="Claimed, over a film"
        onPress={() =>
          sheet.show({
            ...campaign,
            claimedAmount: usd("5"),
            availableBalance: usd("73.78"),
            screenCustomizations: film,
          })
        }
      />
      <Button text="Claimed, on a color" onPress={() => direct.show({ ...campaign, amount: usd("5") })} />
      <Button
        text="Refused"
        onPress={() => sheet.show({ ...campaign, errorCode: "REWARD_VOUCHER_CAMPAIGN_OUT_OF_VOUCHERS" })}
      />
      <OffersButton />
    </Box>
  );
}

import { RewardVoucherCampaignScreenNameTypeEnum as ScreenName } from "@app/schema";
import { ScrollView } from "react-native";
import { InteractionType } from "@/analytics/vocabulary";
import { openUrl } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { GradientBackground } from "@/shared/components/gradient/GradientBackground";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken } from "@/shared/components/theme/theme";
import { useReportClaimSheet } from "@/shop/rewards/useReportClaimSheet";
import { ClaimCta } from "./ClaimCta";
import { CoinStack } from "./CoinStack";
import { claimedTexts } from "./claimedTexts";
import { useTovoCashCustomization } from "./customization";
import type { DirectSheetRequest } from "./useClaimSheets";

interface ConfiguratorProps extends DirectSheetRequest {
  dismiss: () => void;
}

export function TovoCashClaimSheetDirectConfigurator({
  amount,
  campaignHandle,
  screenCustomizations,
  dismiss,
}: ConfiguratorProps) {
  const { navigate } = useTovoNavigation();
  const { formattedAmount, ...texts } = claimedTexts(amount);
  const { sheetParams } = useTovoCashCustomization({
    screen: ScreenName.SUCCESS,
    amount: formattedAmount,
    customizations: screenCustomizations,
    defaults: { ...texts, backgroundColor: "bg-brand", preferCustomCopy: true },
  });
  const { title, body, cta, uiColors, backgroundColor, ctaDestination } = sheetParams;
  const proceed = () => {
    dismiss();
    if (!ctaDestination) return;
    navigate("App", { screen: "Home" });
    requestAnimationFrame(() => void openUrl({ url: ctaDestination }));
  };
  return (
    <TovoCashClaimSheetDirect
      title={title}
      body={body}
      callToAction={{ text: cta ?? texts.cta, onPress: proceed }}
      backgroundColor={backgroundColor}
      textColor={uiColors.color}
      textColorReversed={uiColors.colorReversed}
      campaignHandle={campaignHandle}
    />
  );
}

interface Props {
  title: string;
  body: string;
  callToAction: { text: string; onPress: () => void };
  backgroundColor?: string;
  textColor?: ColorToken;
  textColorReversed?: ColorToken;
  campaignHandle: string;
}

const sheen = { colors: ["rgba(255,255,255,0.2)", "rgba(255,255,255,0)"] };

/** Celebrates claimed cash on the campaign's colour. */
export function TovoCashClaimSheetDirect({
  title,
  body,
  callToAction,
  backgroundColor = "bg-brand",
  textColor = "text-fixed-light",
  textColorReversed,
  campaignHandle,
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const report = useReportClaimSheet({
    shown: InteractionType.TovoCashClaimSheetShown,
    claimed: campaignHandle,
  });
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      <GradientBackground backgroundColor={backgroundColor} overlay={sheen} />
      <VStack alignItems="center" gap="space-16" paddingHorizontal="space-24" paddingVertical="space-32">
        {!isAccessibleFontScale && <CoinStack size={120} />}
        <Text
          variant="heroNormal"
          letterSpacing={-1.15}
          color={textColor}
          textAlign="center"
          accessibilityRole="header"
        >
          {title}
        </Text>
        <Text variant="bodyLarge" color={textColor} textAlign="center">
          {body}
        </Text>
        <ClaimCta
          size="l"
          text={callToAction.text}
          textColor={textColor}
          textColorReversed={textColorReversed}
          onPress={() => {
            report(InteractionType.TovoCashClaimSheetCTATapped);
            callToAction.onPress();
          }}
        />
      </VStack>
    </ScrollView>
  );
}

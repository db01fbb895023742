import { RewardVoucherCampaignScreenNameTypeEnum as ScreenName } from "@app/schema";
import { ScrollView, StyleSheet } from "react-native";
import { InteractionType } from "@/analytics/vocabulary";
import type { MoneyV2 } from "@/core/money";
import { openUrl } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { ColorToken } from "@/shared/components/theme/theme";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { useReportClaimSheet } from "@/shop/rewards/useReportClaimSheet";
import { BalanceIndicator } from "./BalanceIndicator";
import { ClaimCta } from "./ClaimCta";
import { claimedTexts } from "./claimedTexts";
import { useTovoCashCustomization } from "./customization";
import { TovoCashClaimErrorSheet } from "./TovoCashClaimErrorSheet";
import type { V2SheetRequest } from "./useClaimSheets";
import { VideoBackground } from "./VideoBackground";

interface ConfiguratorProps extends V2SheetRequest {
  dismiss: () => void;
}

export function TovoCashClaimSheetV2Configurator({
  claimedAmount,
  availableBalance,
  campaignHandle,
  screenCustomizations,
  errorCode,
  tryAgain,
  dismiss,
}: ConfiguratorProps) {
  const { formattedAmount, ...texts } = claimedTexts(claimedAmount);
  const { sheetParams } = useTovoCashCustomization({
    screen: ScreenName.SUCCESS_SHEET,
    amount: formattedAmount,
    customizations: screenCustomizations,
    defaults: { ...texts, backgroundColor: "#FFFFFF", preferCustomCopy: true, uiTheme: "dark" },
  });
  if (errorCode) {
    return (
      <TovoCashClaimErrorSheet
        errorCode={errorCode}
        tryAgain={tryAgain}
        dismiss={dismiss}
        campaignHandle={campaignHandle}
      />
    );
  }
  const { cta, uiColors, ctaDestination, ...look } = sheetParams;
  const proceed = () => {
    dismiss();
    if (ctaDestination) requestAnimationFrame(() => void openUrl({ url: ctaDestination }));
  };
  return (
    <TovoCashClaimSheetV2
      {...look}
      callToAction={{ text: cta ?? texts.cta, onPress: proceed }}
      balance={availableBalance}
      textColor={uiColors.color}
      textColorReversed={uiColors.colorReversed}
      campaignHandle={campaignHandle}
      onDismiss={dismiss}
    />
  );
}

interface Props {
  title: string;
  body: string;
  callToAction: { text: string; onPress: () => void };
  balancePrefix?: string;
  balance?: MoneyV2;
  backgroundColor?: string;
  textColor: ColorToken;
  textColorReversed: ColorToken;
  campaignHandle: string;
  backgroundVideoUrl?: string;
  backgroundVideoPlaceholderUrl?: string;
  image?: string;
  onDismiss: () => void;
}

const looks = {
  tall: {
    content: { paddingTop: "space-8", flexGrow: 1 },
    title: { variant: "heroNormal", letterSpacing: -1.15 },
    body: "bodyLarge",
    cta: "l",
  },
  compact: {
    content: { paddingTop: "space-20", paddingHorizontal: "space-4" },
    title: { variant: "headerNormal", lineHeight: 26, letterSpacing: -0.35 },
    body: "bodySmall",
    cta: "m",
  },
} as const;

const TALL = 450;

/** Whatever the film shows, the words over it stay readable. */
const shades = {
  dark: ["rgba(0,0,0,0)", "rgba(0,0,0,0.65)"],
  light: ["rgba(255,255,255,0)", "rgba(255,255,255,0.8)"],
};

/** Celebrates claimed cash, over a video of the campaign's where it has one. */
export function TovoCashClaimSheetV2({
  title,
  body,
  callToAction,
  balancePrefix,
  balance,
  backgroundColor,
  textColor,
  textColorReversed,
  campaignHandle,
  backgroundVideoUrl,
  backgroundVideoPlaceholderUrl,
  image,
  onDismiss,
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const report = useReportClaimSheet({
    shown: InteractionType.TovoCashClaimSheetV2Shown,
    claimed: campaignHandle,
  });
  const isTall = !!backgroundVideoPlaceholderUrl;
  const look = looks[isTall ? "tall" : "compact"];
  return (
    <Box flexShrink={1} style={{ backgroundColor }}>
      {backgroundVideoUrl && (
        <>
          <VideoBackground url={backgroundVideoUrl} placeholderURL={backgroundVideoPlaceholderUrl} />
          <LinearGradient
            colors={textColor === "text-fixed-light" ? shades.dark : shades.light}
            // Very large words reach its top.
            locations={isAccessibleFontScale ? [0, 0.1] : [0.2, 0.7]}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
      <Box style={styles.close}>
        <SheetCloseButton variant="overlay" onClose={onDismiss} />
      </Box>
      <ScrollView
        bounces={false}
        style={{ flexGrow: 0 }}
        contentContainerStyle={isTall && { minHeight: TALL }}
      >
        <VStack
          {...look.content}
          justifyContent="flex-end"
          alignItems="center"
          gap="space-12"
          marginHorizontal="space-20"
          paddingBottom="space-24"
        >
          {!backgroundVideoUrl &&
            !isAccessibleFontScale &&
            (image ? (
              <FastImageBox source={{ uri: image }} width={72} height={72} borderRadius="radius-12" />
            ) : (
              <CashCoin size={72} />
            ))}
          <Text {...look.title} color={textColor} textAlign="center" accessibilityRole="header">
            {title}
          </Text>
          {balance && balancePrefix && (
            <BalanceIndicator label={balancePrefix} balance={balance} color={textColor} />
          )}
          <Text variant={look.body} color={textColor} textAlign="center">
            {body}
          </Text>
          <ClaimCta
            size={look.cta}
            text={callToAction.text}
            textColor={textColor}
            textColorReversed={textColorReversed}
            onPress={() => {
              report(InteractionType.TovoCashClaimSheetV2CTATapped);
              callToAction.onPress();
            }}
          />
        </VStack>
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({ close: { position: "absolute", top: 16, right: 16, zIndex: 1 } });

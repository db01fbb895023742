import {
  RewardVoucherCampaignCustomizationMediumTypeEnum as Medium,
  type RewardVoucherCampaignScreenNameTypeEnum,
} from "@app/schema";
import type { ReactNode } from "react";
import { useMemo } from "react";
import type { ColorToken } from "@/shared/components/theme/theme";
import { translateWithAmount } from "@/shop/rewards/translateWithAmount";
import type { TovoCashRewardVoucherCampaignDetailsQuery } from "./campaignDetails.generated";

export type CampaignDetails = TovoCashRewardVoucherCampaignDetailsQuery;
export type ScreenCustomizations = NonNullable<
  CampaignDetails["tovoCashRewardVoucherCampaign"]
>["screenCustomizations"];

interface UiColors {
  /** Of the texts, and of the button's background. */
  color: ColorToken;
  /** Of the button's text, and of what lies behind everything. */
  colorReversed: ColorToken;
  colorDisabled: ColorToken;
  statusBarStyle: "light-content" | "dark-content";
}

/** What a claim's sheets and screens show. */
export interface SheetParams {
  title: string;
  body: string;
  /** Null: there is no button. */
  cta: string | null;
  ctaDisabled?: boolean;
  customElements?: ReactNode;
  uiColors: UiColors;
  backgroundColor?: string;
  ctaDestination?: string;
  backgroundVideoUrl?: string;
  backgroundVideoPlaceholderUrl?: string;
  /** Stands before the new balance. */
  balancePrefix?: string;
  image?: string;
}

/** The colour of the texts. */
type UiTheme = "light" | "dark";

export interface CustomizationRequest {
  screen: RewardVoucherCampaignScreenNameTypeEnum;
  /** Formatted; for the campaign's texts. */
  amount?: string;
  customizations?: ScreenCustomizations;
  defaults: Pick<SheetParams, "title" | "body" | "cta" | "ctaDisabled" | "backgroundColor"> & {
    /** The campaign's texts take the place of these. */
    preferCustomCopy?: boolean;
    uiTheme?: UiTheme;
  };
}

const uiColors: Record<UiTheme, UiColors> = {
  light: {
    color: "text-fixed-light",
    colorReversed: "text-fixed-dark",
    colorDisabled: "bg-overlay-fixed-light-20",
    statusBarStyle: "light-content",
  },
  dark: {
    color: "text-fixed-dark",
    colorReversed: "text-fixed-light",
    colorDisabled: "bg-overlay-fixed-dark-10",
    statusBarStyle: "dark-content",
  },
};

/** One screen of a claim, dressed as its campaign wants it. */
export function customize({ screen, amount = "", customizations, defaults }: CustomizationRequest) {
  const own: Record<string, string> = {};
  for (const { screenName, medium, name, value } of customizations ?? []) {
    if (screenName === screen && medium === Medium.APP && value) own[name] = value;
  }
  const { preferCustomCopy, uiTheme = "light", ...texts } = defaults;
  const copy = (text: string | undefined) => translateWithAmount(text, amount);
  const theme = own.ui_theme === "light" || own.ui_theme === "dark" ? own.ui_theme : uiTheme;
  const sheetParams: SheetParams = {
    ...texts,
    uiColors: uiColors[theme],
    backgroundColor: own.background_color ?? defaults.backgroundColor,
    ctaDestination: own.cta_destination,
    backgroundVideoUrl: own.background_video_url,
    backgroundVideoPlaceholderUrl: own.background_video_placeholder_url,
    balancePrefix: copy(own.balance_prefix),
    image: own.image,
    ...(preferCustomCopy && {
      title: copy(own.title) ?? texts.title,
      body: copy(own.body) ?? texts.body,
      cta: copy(own.cta) ?? texts.cta,
    }),
  };
  return { sheetParams };
}

export function useTovoCashCustomization(request: CustomizationRequest) {
  const { screen, amount, customizations, defaults } = request;
  return useMemo(
    () => customize({ screen, amount, customizations, defaults }),
    [screen, amount, customizations, defaults],
  );
}

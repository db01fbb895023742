import { RewardVoucherCampaignScreenNameTypeEnum as ScreenName } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { openUrl } from "@/navigation/links/openUrl";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { customize, type ScreenCustomizations } from "../claim-sheets/customization";

interface Params {
  /** That was collected, formatted. */
  amount?: string;
  customizations?: ScreenCustomizations;
}

const OFFERS = "brisko://offers";

/** What a claim's success says, and where it leads. */
export function useTovoCashSuccessCustomization(params: Params) {
  const { reportEvent } = useQuillet();
  const { navigate } = useTovoNavigation();
  const text = (name: string, values?: { amount: string }) =>
    t(`TovoCash.CampaignReward.Collected.Sheet.${name}`, values);

  const { amount } = params;
  const { sheetParams } = customize({
    ...params,
    screen: ScreenName.SUCCESS,
    defaults: {
      title: amount ? text("TitleWithAmount", { amount }) : text("Title"),
      body: text("Body"),
      cta: text("CTA"),
      preferCustomCopy: true,
    },
  });
  const onButtonPress = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.TovoCashCollectCampaignStartShopping,
      interactionValue: "collect",
      pageType: PageType.TovoCashRewardVoucherCampaignCollect,
    });
    navigate("App", { screen: "Home" });
    requestAnimationFrame(() => void openUrl({ url: sheetParams.ctaDestination ?? OFFERS }));
  };
  return { sheetParams, onButtonPress };
}

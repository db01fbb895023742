import type { LegacyTovoActions, TovoActions } from "@app/minis-platform";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import type { Operations } from "./gateActions";
import { MinisMissingViewerContextError } from "./MinisMissingViewerContextError";
import type { MiniBlock } from "./miniBlock";
import { notYet } from "./notYet";

type CommonActions = Pick<TovoActions, keyof LegacyTovoActions & keyof TovoActions>;

/** Those that minis of both SDKs can call. */
export function useCommonOperations(block?: MiniBlock): Operations<CommonActions> {
  const mini = useMiniAppContext();
  return {
    favorite: notYet("favorite"),
    unfavorite: notYet("unfavorite"),
    followReze: notYet("followReze"),
    unfollowReze: notYet("unfollowReze"),
    addToCart: notYet("addToCart"),
    buyProduct: notYet("buyProduct"),
    buyProducts: notYet("buyProducts"),
    createOrderAttribution: notYet("createOrderAttribution"),
    navigateToProduct: notYet("navigateToProduct"),
    navigateToReze: notYet("navigateToReze"),
    navigateToOrder: notYet("navigateToOrder"),
    navigateToCheckout: notYet("navigateToCheckout"),
    navigateToDeeplink: notYet("navigateToDeeplink"),
    getDeeplinkPaths: notYet("getDeeplinkPaths"),
    closeMini() {
      if (block || !mini.isRenderedInMini) throw new MinisMissingViewerContextError("closeMini");
      mini.setIsMiniAppClosing(true);
    },
    hideEntryPoint: notYet("hideEntryPoint"),
    showErrorToast: notYet("showErrorToast"),
    showErrorScreen: notYet("showErrorScreen"),
    getAccountInformation: notYet("getAccountInformation"),
    getTovoAppInformation: notYet("getTovoAppInformation"),
    createImageUploadLink: notYet("createImageUploadLink"),
    completeImageUpload: notYet("completeImageUpload"),
    getSecret: notYet("getSecret"),
    setSecret: notYet("setSecret"),
    removeSecret: notYet("removeSecret"),
    productRecommendationImpression: notYet("productRecommendationImpression"),
    productRecommendationClick: notYet("productRecommendationClick"),
    reportInteraction: notYet("reportInteraction"),
    reportImpression: notYet("reportImpression"),
  };
}

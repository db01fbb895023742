import { useApolloClient } from "@apollo/client/react";
import type { LegacyTovoActions, TovoActions } from "@app/minis-platform";
import { APP_VERSION } from "@/core/build";
import { useEntryPointVisibility } from "@/features/mini-entry-points/useEntryPointVisibility";
import { isAppAddress } from "@/navigation/links/hosts";
import { openUrl } from "@/navigation/links/openUrl";
import { routeURIMap } from "@/navigation/links/table";
import { useToast } from "@/shared/components/toast/useToast";
import { type InMiniAppContextType, useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { namespaceOf, stripRemoteMiniAppPrefix } from "../storageKeys";
import { MinisAttributionInitiateDocument } from "./actions.generated";
import type { Operations } from "./gateActions";
import { parseAndValidateGID } from "./globalIds";
import { MinisMissingViewerContextError } from "./MinisMissingViewerContextError";
import type { MiniBlock } from "./miniBlock";
import { createSecretOperations } from "./miniStorage";
import { useNavigationFromMini } from "./useNavigationFromMini";
import { useProductRecommendationReports } from "./useProductRecommendationReports";
import { useTovoActionAddToCart } from "./useTovoActionAddToCart";
import { useTovoActionBuyProducts } from "./useTovoActionBuyProducts";
import { useTovoActionEventReporter } from "./useTovoActionEventReporter";
import { useTovoActionGetAccountInformation } from "./useTovoActionGetAccountInformation";
import { useTovoActionImageUpload } from "./useTovoActionImageUpload";
import { useTovoActionProductFavoriting } from "./useTovoActionProductFavoriting";
import { useTovoActionRezeFollow } from "./useTovoActionRezeFollow";

type CommonActions = Pick<TovoActions, keyof LegacyTovoActions & keyof TovoActions>;

/** A developer's link can name any mini: its block is not that mini's, and has no part in what that one keeps. */
const handleOf = ({ instance: { mini, isRemote } }: MiniBlock) =>
  isRemote ? `remote:${mini.handle}` : mini.handle;

/** Those that minis of both SDKs can call. */
export function useCommonOperations(block?: MiniBlock): Operations<CommonActions> {
  const client = useApolloClient();
  const context = useMiniAppContext();
  const { showError } = useToast(true);
  const { hideEntryPoint } = useEntryPointVisibility();
  const { reportInteraction, reportImpression } = useTovoActionEventReporter();
  const handle = block ? handleOf(block) : (context.handle ?? "");
  const { encodedDevParams } = block ? {} : context;

  /** A block in a page has no screen of its own. */
  function viewerFor(action: string): InMiniAppContextType {
    if (block || !context.isRenderedInMini) throw new MinisMissingViewerContextError(action);
    return context;
  }

  return {
    ...useTovoActionProductFavoriting(),
    ...useTovoActionRezeFollow(),
    addToCart: useTovoActionAddToCart(),
    ...useTovoActionBuyProducts(),
    async createOrderAttribution({ orderId, productVariantId }) {
      const variables = {
        miniHandle: stripRemoteMiniAppPrefix(handle),
        orderId: parseAndValidateGID(orderId, "orderId").URI,
        productVariantId: productVariantId && parseAndValidateGID(productVariantId, "productVariantId").URI,
      };
      const { data } = await client.mutate({ mutation: MinisAttributionInitiateDocument, variables });
      const refusal = data?.minisAttributionInitiate?.userErrors[0]?.message;
      if (!data?.minisAttributionInitiate || refusal) throw new Error(refusal ?? "The server didn't take it");
    },

    ...useNavigationFromMini(),
    async navigateToDeeplink({ deeplink }) {
      // Another site's page would look like one of the app's.
      if (!isAppAddress(deeplink)) throw new Error(`${deeplink} doesn't lead into the app`);
      await openUrl({ url: deeplink });
    },
    getDeeplinkPaths: () => ({ matchers: routeURIMap.map(({ regExp }) => regExp.source) }),
    closeMini: () => viewerFor("closeMini").setIsMiniAppClosing(true),
    showErrorScreen: ({ title, message }) => viewerFor("showErrorScreen").setMiniAppError({ title, message }),
    showErrorToast: ({ message }) => showError(message),
    hideEntryPoint() {
      if (block || !context.entryPointKey) throw new Error("Cannot hide entry point without a key");
      hideEntryPoint(context.entryPointKey);
    },

    getAccountInformation: useTovoActionGetAccountInformation(),
    getTovoAppInformation: () => ({ appVersion: APP_VERSION }),
    ...useTovoActionImageUpload(),
    // By the handle, as minis of the legacy SDK keep their items.
    ...createSecretOperations(namespaceOf({ handle, encodedDevParams })),
    ...useProductRecommendationReports(),
    reportInteraction,
    reportImpression,
  };
}

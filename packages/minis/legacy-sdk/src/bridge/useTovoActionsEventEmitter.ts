import { useEffect, useMemo } from "react";
import { listen } from "@/platform/minisChannel";
import { type RemoteAction, type RemoteActions, sendRequest, takeResponse } from "./requests";
import { useThrowAsyncError } from "./useThrowAsyncError";

// By name: a request for anything else would find no action in the app.
const REMOTE_ACTIONS = {
  favorite: true,
  unfavorite: true,
  createOrderAttribution: true,
  addToCart: true,
  buyProduct: true,
  buyProducts: true,
  navigateToCheckout: true,
  navigateToReze: true,
  navigateToProduct: true,
  showErrorScreen: true,
  showErrorToast: true,
  getAccountInformation: true,
  getTovoAppInformation: true,
  productRecommendationImpression: true,
  productRecommendationClick: true,
  followReze: true,
  unfollowReze: true,
  hideEntryPoint: true,
  navigateToOrder: true,
  openMiniViewer: true,
  closeMini: true,
  refetchExtensionData: true,
  reportEvent: true,
  updateLineItemAttributes: true,
  setBuyButtonsEnabled: true,
  getDeeplinkPaths: true,
  navigateToDeeplink: true,
  refreshAccessToken: true,
  signOut: true,
  createImageUploadLink: true,
  completeImageUpload: true,
  getSecret: true,
  setSecret: true,
  removeSecret: true,
  reportInteraction: true,
  reportImpression: true,
} satisfies Record<RemoteAction, true>;

const actionNames = Object.keys(REMOTE_ACTIONS) as RemoteAction[];

/**
 * The app's actions for a mini that runs in a runtime of its own, where it can't reach the app's objects: each call is a
 * message. Hand them to a `TovoActionsProvider`.
 */
export function useTovoActionsEventEmitter(instanceId: number): RemoteActions {
  const throwAsyncError = useThrowAsyncError();
  useEffect(
    () => listen("@minis/minis-message-response", (response) => takeResponse(instanceId, response)),
    [instanceId],
  );
  return useMemo(() => {
    const call = (name: RemoteAction) => (params?: unknown) => {
      try {
        return sendRequest(instanceId, name, params);
      } catch (cause) {
        const reason = (cause as Error | undefined)?.message || cause;
        const error = new Error(`Could not run action "${name}". Error: ${reason}`, { cause });
        throwAsyncError(error);
        throw error;
      }
    };
    return Object.fromEntries(actionNames.map((name) => [name, call(name)])) as unknown as RemoteActions;
  }, [instanceId, throwAsyncError]);
}

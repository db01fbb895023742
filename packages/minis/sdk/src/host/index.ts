export { useMountedRef } from "@/core/state/hooks";
export { parseUrl } from "@/core/url";
export { getNavigationCurrentRoute } from "./getNavigationCurrentRoute";
export {
  type MinisParams,
  MinisParamsContext,
  MinisParamsProvider,
  useMinisParams,
} from "./MinisParamsProvider";
export { TovoActionsContext, TovoActionsProvider, useTovoActions } from "./TovoActionsProvider";
export { useCloseMini } from "./useCloseMini";
export { useDeeplink } from "./useDeeplink";
export { useFollowLink } from "./useFollowLink";
export { useHandleAction } from "./useHandleAction";
export { type Interaction, useReportInteraction } from "./useReportInteraction";
export { useSavedProductsActions } from "./useSavedProductsActions";
export { useTovoNavigation } from "./useTovoNavigation";

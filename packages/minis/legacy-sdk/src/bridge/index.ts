export {
  getNavigationCurrentRoute,
  type Interaction,
  TovoActionsProvider,
  useReportInteraction,
} from "@app/minis-sdk";
export { addRemoteEventListener } from "./addRemoteEventListener";
export * from "./useTovoActions";
export { useTovoActionsEventEmitter } from "./useTovoActionsEventEmitter";

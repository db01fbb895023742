export {
  getNavigationCurrentRoute,
  type Interaction,
  TovoActionsProvider,
  useReportInteraction,
} from "@app/minis-sdk";
export * from "./useTovoActions";
export { useTovoActionsEventEmitter } from "./useTovoActionsEventEmitter";

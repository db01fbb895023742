export { TovoActionsProvider } from "@app/minis-sdk";
export * from "./useTovoActions";
export { useTovoActionsEventEmitter } from "./useTovoActionsEventEmitter";

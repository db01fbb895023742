export { TovoActionsProvider } from "@app/minis-sdk";
export { addRemoteEventListener } from "./addRemoteEventListener";
export * from "./useTovoActions";
export { useTovoActionsEventEmitter } from "./useTovoActionsEventEmitter";

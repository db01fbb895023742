export { TovoActionsProvider } from "@app/minis-sdk";
export * from "./useTovoActions";

// For the app, which draws minis and their blocks.
export {
  AccessibilityProvider,
  MinisApolloClientProvider,
  ModalProvider as ModalV2Provider,
  TovoActionsProvider,
} from "@app/minis-sdk";
export { MiniNavigation, MiniProviders } from "@app/minis-sdk/providers";
export { setMinisMetricsReporter, trustHosts } from "./data/trustedHosts";
export { MiniInFrontProvider } from "./hooks/MiniInFront";
export { type MinisParams, MinisParamsProvider } from "./hooks/MinisParamsProvider";
export { darkTheme, theme } from "./theme";

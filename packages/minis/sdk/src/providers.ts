// For the app, which draws minis.
export { MiniNavigation } from "./stage/MiniNavigation";
export { MiniProviders } from "./stage/MiniProviders";

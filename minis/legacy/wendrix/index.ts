export { WendrixTovoMiniNavigator as ViewerRoot } from "./WendrixTovoMiniNavigator";

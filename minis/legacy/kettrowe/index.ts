export { FaqMiniNavigator as ViewerRoot } from "./App";

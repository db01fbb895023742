export { TovoQuizNavigator as ViewerRoot } from "./App";

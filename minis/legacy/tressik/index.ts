export { HomeScreen as ViewerRoot } from "./HomeScreen";

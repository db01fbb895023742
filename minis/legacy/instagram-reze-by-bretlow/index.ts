export { App as ViewerRoot } from "./viewer/App";

export { App as ViewerRoot } from "./App";

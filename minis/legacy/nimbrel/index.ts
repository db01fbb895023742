export { Root as ViewerRoot } from "./Root";

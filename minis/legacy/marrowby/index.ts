export { MarrowbyMini as ViewerRoot } from "./MarrowbyMini";

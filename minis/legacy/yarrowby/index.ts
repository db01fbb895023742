export { RootComponent as ViewerRoot } from "./RootComponent";

export { KeyboardProvider } from "./controller";

export { KeyboardProvider } from "@/platform/keyboard";

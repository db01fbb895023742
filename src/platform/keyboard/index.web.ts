import type { PropsWithChildren } from "react";
import { makeMutable } from "react-native-reanimated";

// A browser makes room for its keyboard by itself, and tells the page nothing of it.

export { View as KeyboardAvoidingView } from "react-native";

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;

const closed = { height: makeMutable(0), progress: makeMutable(0) };
export const useReanimatedKeyboardAnimation = () => closed;

export const useKeyboardState = () => ({ isVisible: false });

export const useResizeMode = () => {};

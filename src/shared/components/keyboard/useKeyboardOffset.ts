import { useReanimatedKeyboardAnimation } from "react-native-keyboard-controller";

/** 0 while the keyboard is closed, minus its height while it is open: for what floats above it. */
export const useKeyboardOffset = () => useReanimatedKeyboardAnimation().height;

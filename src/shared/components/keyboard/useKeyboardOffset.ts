import { useReanimatedKeyboardAnimation } from "@/platform/keyboard";

/** 0 while the keyboard is closed, minus its height while it is open: for what floats above it. */
export const useKeyboardOffset = () => useReanimatedKeyboardAnimation().height;

/** From 0 (closed) to 1 (open), while the keyboard moves. */
export const useKeyboardProgress = () => useReanimatedKeyboardAnimation().progress;

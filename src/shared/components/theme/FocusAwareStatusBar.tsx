import { StatusBar, type StatusBarProps } from "react-native";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";

/** The status bar as one screen wants it; other screens keep theirs. */
export const FocusAwareStatusBar = ({ barStyle = "dark-content", ...options }: StatusBarProps) =>
  useIsScreenFocused() ? <StatusBar barStyle={barStyle} {...options} /> : null;

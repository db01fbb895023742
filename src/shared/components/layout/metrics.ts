import { Platform } from "react-native";
import { statusBarHeight, subscribeToStatusBarHeightChanges } from "./statusBarHeight";

const hitSlop = (points: number) => ({ top: points, bottom: points, left: points, right: points });

export const HIT_SLOP_5 = hitSlop(5);
export const HIT_SLOP_10 = hitSlop(10);
export const HIT_SLOP_16 = hitSlop(16);
export const HIT_SLOP_20 = hitSlop(20);

export const getDefaultHeaderHeight = (): number => Platform.select({ ios: 44, android: 56, default: 64 });

export const HEADER_HEIGHT = getDefaultHeaderHeight();
export const MODAL_HEADER_HEIGHT = 56;
/** Of stacks inside sheets. */
export const SHEET_HEADER_HEIGHT = 64;

// These follow the status bar: read them where they are used, never into a constant.
export let HEADER_HEIGHT_WITH_STATUSBAR = HEADER_HEIGHT + statusBarHeight;
/** The header, and below it a second one that scrolls away. */
export let COLLAPSIBLE_HEADER_HEIGHT = HEADER_HEIGHT + HEADER_HEIGHT_WITH_STATUSBAR;

subscribeToStatusBarHeightChanges((height) => {
  HEADER_HEIGHT_WITH_STATUSBAR = HEADER_HEIGHT + height;
  COLLAPSIBLE_HEADER_HEIGHT = HEADER_HEIGHT + HEADER_HEIGHT_WITH_STATUSBAR;
});

export const HEADER_RIGHT_MARGIN_IOS = 20;
export const HEADER_RIGHT_MARGIN_ANDROID = 0;
export const HEADER_LEFT_MARGIN_IOS = 18;
export const HEADER_LEFT_MARGIN_ANDROID = 15;

/** What a modal's header keeps free above itself. */
export const modalHeaderStatusBarHeight = Platform.OS === "ios" ? 5 : undefined;

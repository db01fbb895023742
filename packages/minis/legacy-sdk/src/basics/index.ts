export type {
  BoxProps,
  ButtonProps,
  IconName,
  MediaSource,
  PressableAnimatedProps,
  ReanimatedBoxProps,
  TextProps,
  VideoHandle,
} from "@app/minis-sdk";
export {
  BlurView,
  Box,
  Button,
  FastImage as Image,
  filterOutGifProducts,
  getIconOverrideStyles,
  getScaledReducedImageUrl,
  hasGifImage,
  Icon,
  IconButton,
  iconsMap,
  isGifUrl,
  normalizeImageUrl,
  PlaceholderBox,
  PressableAnimated,
  ReanimatedBox,
  resizeImageUrlForPixelRatio,
  Spinner,
  snapping,
  snapTarget,
  Text,
  Touchable,
  useAccessibilitySettings as useAccessibilityInfo,
  // Unlike those of the other SDK, pictures and films come from any host.
  VideoPlayer as Video,
} from "@app/minis-sdk";
export * from "./Accordion";
export * from "./Avatar";
export * from "./Badge";
export * from "./ImageBox";
export * from "./resizeImage";
export * from "./TryAgain";

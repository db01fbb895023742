export type { DismissModal, ModalOptions, SheetOptions, ShowModal } from "@app/minis-sdk";
export {
  Divider,
  FastImageBox,
  Grid,
  HEADER_BORDER_RADIUS,
  HEADER_HEIGHT,
  HEADER_ICON_LEFT_BOUNDING_BOX,
  HEADER_ICON_RIGHT_BOUNDING_BOX,
  HEADER_ICON_SIZE,
  hideFromAccessibility,
  KeyboardAvoidingView,
  MinisDimensionsProvider,
  ModalProvider as ModalV2Provider,
  makePairs,
  ProductCardGrid,
  SheetCloseButton,
  SheetHeader,
  SheetHeaderBackground,
  SheetHeaderForeground,
  useMinisDimensions,
  useModal as useModalV2,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from "@app/minis-sdk";
export * from "./bottom-sheet";
export { CollectionThumbnail } from "./CollectionThumbnail";
export * from "./DatePicker";
export * from "./Modal";
export * from "./SafeAreaView";
export { Sheet } from "./Sheet";
export * from "./useSheet";

export type { DismissModal, ModalOptions, SheetOptions, ShowModal } from "@app/minis-sdk";
export {
  HEADER_BORDER_RADIUS,
  HEADER_HEIGHT,
  HEADER_ICON_LEFT_BOUNDING_BOX,
  HEADER_ICON_RIGHT_BOUNDING_BOX,
  HEADER_ICON_SIZE,
  ModalProvider as ModalV2Provider,
  SheetCloseButton,
  SheetHeader,
  SheetHeaderBackground,
  SheetHeaderForeground,
  useModal as useModalV2,
} from "@app/minis-sdk";
export * from "./Modal";
export * from "./useSheet";

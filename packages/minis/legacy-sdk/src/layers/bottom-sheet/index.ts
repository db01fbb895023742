export { BottomSheetHandle, HANDLE_HEIGHT } from "./BottomSheetHandle";
export * from "./snapPoints";
export * from "./useBottomSheet";
export { withSpring } from "./useSheetMotion";
export * from "./variants";

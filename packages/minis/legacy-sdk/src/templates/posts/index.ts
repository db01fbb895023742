export { sortInitialItems } from "../sortInitialItems";
export * from "./ExpandableText";
export * from "./MinisMerchantBottomSheet";
export * from "./RelatedProductsList";
export * from "./useMinisMerchantBottomSheet";
export * from "./useToggleFollowRezeStatus";

export { sortInitialItems } from "../sortInitialItems";
export { type ShoppablePostsProps, useShoppablePostsContext } from "./context";
export * from "./ExpandableText";
export * from "./MinisMerchantBottomSheet";
export * from "./RelatedProductsList";
export * from "./ShoppablePost";
export * from "./ShoppablePosts";
export * from "./useMinisMerchantBottomSheet";
export * from "./useToggleFollowRezeStatus";

export * from "./deprecated";
// The app itself and the older SDK ask for the same.
export type { MarketplaceProductFragment } from "./product.generated";
export { MinisProductMediaDocument, MinisProductVariantsDocument } from "./productDetails.generated";
export {
  MinisCuratedProductsDocument,
  MinisProductSearchDocument,
  MinisProductsDocument,
  MinisRecentProductsDocument,
  MinisSavedProductsDocument,
} from "./productLists.generated";
export { mediaOf } from "./productMedia";
export * from "./products";
export {
  type MarketplaceRezeFragment,
  MinisFollowedShopsDocument,
  MinisRecentShopsDocument,
  type MinisRezeFragment,
  MinisStoreDocument,
} from "./stores.generated";
export * from "./useAppData";
export * from "./useCuratedProducts";
export * from "./useDelayedText";
export * from "./useFollowing";
export * from "./useProductDetails";
export * from "./useProductSearch";
export * from "./useProducts";
export * from "./useShoppingActions";
export * from "./useTovoActionsDataFetching";
export * from "./useTovoActionsPaginatedDataFetching";
export * from "./useUsersProducts";

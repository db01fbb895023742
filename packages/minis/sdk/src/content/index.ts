export { isFromCorvaneCDN } from "@/core/endpoints";
export { snapping, snapTarget } from "@/core/lib/snapping";
export * from "./ContentMonitor";
export * from "./ContentWrapper";
// The app asks for the same on behalf of web minis.
export {
  MinisContentCreateDocument,
  type MinisContentCreateMutationVariables,
  MinisContentItemsDocument,
} from "./content.generated";
export * from "./Grid";
export * from "./mapContent";
export * from "./pictureAddresses";
export * from "./Shelf";
export * from "./useContent";
export * from "./useContentActions";
export * from "./useReportContentImpression";

export { type UploadedImage, useFollowLink, useImageUpload } from "@app/minis-sdk";
export { useOnAppStateChange } from "@/platform/appState";
export { useIsMiniInFront } from "./MiniInFront";
export * from "./MinisParamsProvider";
export * from "./useAsyncStorage";
export * from "./useLifecycle";
export * from "./useMultiSelect";
export * from "./useNumberedPages";
export * from "./useSecureStorage";

export { type UploadedImage, useImageUpload } from "@app/minis-sdk";
export { useOnAppStateChange } from "@/platform/appState";
export * from "./MinisParamsProvider";
export * from "./useAsyncStorage";
export * from "./useLifecycle";
export * from "./useMultiSelect";
export * from "./useSecureStorage";

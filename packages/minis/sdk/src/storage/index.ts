export { type ImageToUpload, uploadFileToGCS } from "./uploadFileToGCS";
export { useAsyncStorage, useInternalAsyncStorage } from "./useAsyncStorage";
export { useGenerateUserToken } from "./useGenerateUserToken";
export { type UploadedImage, useImageUpload } from "./useImageUpload";
export { useSecureStorage } from "./useSecureStorage";
export { useUserMetafields } from "./useUserMetafields";

export { type ImageToUpload, uploadFileToGCS } from "./uploadFileToGCS";
export { useAsyncStorage, useInternalAsyncStorage } from "./useAsyncStorage";
export { useGenerateUserToken } from "./useGenerateUserToken";
export { type UploadedImage, useImageUpload } from "./useImageUpload";
// The older SDK asks for the same.
export { DeleteUserMetafieldDocument, SetUserMetafieldDocument } from "./userMetafields.generated";
export { useSecureStorage } from "./useSecureStorage";
export { useUserMetafields } from "./useUserMetafields";

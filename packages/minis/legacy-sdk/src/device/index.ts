// Both SDKs have one door to the phone. Photos come without the consent that the other one asks for first.
export {
  type CameraOptions,
  filePart,
  IMAGE_PICKER_ERROR_CODE,
  impact,
  LivePage,
  mainColorOf,
  openURL,
  type Photo,
  type PhotoOptions,
  pickPhoto,
  randomUUID,
  share,
  showAlert,
  takePhoto,
} from "@app/minis-sdk";

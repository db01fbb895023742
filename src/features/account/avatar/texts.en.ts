/**
 * Holds the English texts of the avatar, nested along the dotted keys by which they are looked up.
 * Some keys are put together while running, such as CameraPermissionTitle from the device's name
 * or ChangeTitle from Change, so a search for the whole key won't find their use.
 */
export default {
  Account: {
    MainPage: {
      Avatar: {
        ChangePhotoA11yLabel: "Change your photo",
        Tooltip: "Add a photo, so that others know you",
        CloseTooltipA11yLabel: "Close",
        AddTitle: "Add a photo",
        ChangeTitle: "Change your photo",
        ChooseFromLibrary: "Choose a photo",
        TakePhoto: "Take a photo",
        UploadError: "Your photo couldn’t be saved. Please try again.",
        PhotosPermissionTitle: "Tovo can’t see your photos",
        PhotosPermissionMessage: "Allow it in the settings to choose one.",
        PhotosPermissionSettings: "Open settings",
        PhotosPermissionCancel: "Not now",
        CameraPermissionTitle: "Tovo can’t use the camera",
        CameraPermissionMessage: "Allow it in the settings to take a photo.",
        CameraPermissionSettings: "Open settings",
        CameraPermissionCancel: "Not now",
        AndroidShowPhotosLibraryError: "Your photos couldn’t be opened.",
        AndroidOpenCameraError: "The camera couldn’t be opened.",
      },
    },
  },
};

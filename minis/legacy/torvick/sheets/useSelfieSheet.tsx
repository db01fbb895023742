import {
  Box,
  IMAGE_PICKER_ERROR_CODE,
  type Photo,
  pickPhoto,
  takePhoto,
  useSheet,
} from "@app/minis-legacy-sdk";
import { useGenerateViaImageCropPicker } from "../generation/useGenerate";
import { SELFIE_CAMERA_ICON, SELFIE_GALLERY_ICON } from "../icons";
import { LargeButton } from "./LargeButton";
import { SheetTitle } from "./SheetTitle";
import { useErrorSheet } from "./useErrorSheet";

const { CAMERA_PERMISSION_ERROR, LIBRARY_PERMISSION_ERROR, PICKER_CANCELLED_ERROR } = IMAGE_PICKER_ERROR_CODE;

const messages: { readonly [code: string]: string } = {
  [CAMERA_PERMISSION_ERROR]: "App requires Camera permission to use this feature",
  [LIBRARY_PERMISSION_ERROR]: "App requires Photos permission to use this feature",
};

/** In pixels. */
const PHOTO_SIZE = 2048;

const Header = () => <SheetTitle text="Use a selfie" />;

export function useSelfieSheet() {
  const showSheet = useSheet();
  const showError = useErrorSheet();
  const generate = useGenerateViaImageCropPicker();

  async function tryOn(photo: Promise<Photo>) {
    try {
      generate(await photo);
    } catch (error) {
      const { code = "" } = error as { code?: string };
      if (code !== PICKER_CANCELLED_ERROR) showError(messages[code]);
    }
  }

  return () =>
    showSheet(
      (dismissModal) => (
        <Box gap="xs" paddingHorizontal="gutter">
          <LargeButton
            text="Take a selfie"
            leftIcon={SELFIE_CAMERA_ICON}
            onPress={() => {
              dismissModal();
              void tryOn(takePhoto({ camera: "front", longestSide: PHOTO_SIZE }));
            }}
          />
          <LargeButton
            text="Pick a photo"
            leftIcon={SELFIE_GALLERY_ICON}
            onPress={() => {
              dismissModal();
              void tryOn(pickPhoto({ longestSide: PHOTO_SIZE }));
            }}
          />
        </Box>
      ),
      { HeaderComponent: Header },
    );
}

/*
 * Joins the pickers to the upload: a sheet offers the library or the camera, the chosen photo goes
 * to the optimistic upload, and a failure there ends in a toast.
 */
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { Photo } from "@/platform/imagePicker/types";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { launchCamera, launchImageLibrary, type Tellers } from "./launchPickers";
import { useUserAvatarUpload } from "./useUserAvatarUpload";

/** Gives what lets the user choose or take the photo by which others know them. */
export function useUploadAvatarSheet() {
  const showListSheet = useListSheet();
  const toast = useToast();
  const { showAlert } = useAlert();
  const { optimisticUpload } = useUserAvatarUpload();

  // Takes the launcher as a parameter, so both rows share one path. No photo ends it silently, as
  // the launcher has told the user what was needed. The upload returns its error and doesn't throw
  // it.
  const upload = async (launch: (tellers: Tellers) => Promise<Photo | undefined>) => {
    const photo = await launch({ toast, showAlert });
    if (!photo) return;
    const { error } = await optimisticUpload(photo);
    if (error) toast.showErrorWithNetworkCheck(t("Account.MainPage.Avatar.UploadError"));
  };

  return useActions(() => ({
    // Both defaults are needed: the tooltip calls this with no argument at all and gets AddTitle.
    showUploadAvatarSheet({ hasExistingAvatar = false } = {}) {
      showListSheet(
        [
          {
            text: t("Account.MainPage.Avatar.ChooseFromLibrary"),
            onPress: () => void upload(launchImageLibrary),
          },
          {
            text: t("Account.MainPage.Avatar.TakePhoto"),
            onPress: () => void upload(launchCamera),
          },
        ],
        { header: { title: t(`Account.MainPage.Avatar.${hasExistingAvatar ? "Change" : "Add"}Title`) } },
      );
    },
  })).send;
}

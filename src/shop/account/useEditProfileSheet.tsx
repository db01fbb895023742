import { useCallback } from "react";
import { t } from "@/core/i18n/translator";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { type EditedProfile, EditProfileForm } from "./EditProfileForm";

/** Gives the function that lets the user say what others call them. */
export function useEditProfileSheet() {
  const showSheet = useSheet();
  return useCallback(
    (profile: EditedProfile) =>
      showSheet(() => <EditProfileForm {...profile} />, {
        header: { title: t("AccountV2.BuyerProfileEdit.NameEdit.Title") },
        avoidKeyboard: true,
      }),
    [showSheet],
  );
}

import { InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useListSheet } from "@/shared/components/sheets/useListSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useToast } from "@/shared/components/toast/useToast";
import { useDeleteBuyerProfile } from "./buyerProfileChanges";
import { ProfileCreationSheet } from "./ProfileCreationSheet";
import { BuyerPreferenceComponent, useReportPersonalization } from "./personalizationEvents";
import type { BuyerProfile } from "./useBuyerPreferences";

const text = (key: string) => t(`AccountV2.BuyerProfilePersonalization.${key}`);

const idOf = ({ id }: Partial<BuyerProfile>) => id || "profile undefined";

/** What can be done with the people whom the user shops for. */
export function useBuyerProfileActions() {
  const leave = useLeaveScreen();
  const showListSheet = useListSheet();
  const showSheet = useSheet();
  const { showAlert } = useAlert();
  const { showError } = useToast();
  const deleteBuyerProfile = useDeleteBuyerProfile();
  const report = useReportPersonalization(BuyerPreferenceComponent.BuyerSubProfiles);

  function openForm(title: string, existingProfile: BuyerProfile | undefined, onCancel: () => void) {
    showSheet(
      (dismissModal) => (
        <ProfileCreationSheet dismissModal={dismissModal} existingProfile={existingProfile} />
      ),
      { header: { title }, avoidKeyboard: true, onCancel },
    );
  }

  async function remove(profile: BuyerProfile) {
    try {
      await deleteBuyerProfile(profile.id);
    } catch (error) {
      const action = InteractionType.BuyerPreferencePersonalizationDeleteSubProfileDeleteFailed;
      const profileId = idOf(profile);
      bugsnag.error(error, (crash) =>
        crash.addMetadata("ProfilePersonalizationError", { action, profileId, data: { error } }),
      );
      report(action, `{profileId: ${profileId}, error: ${error}}`);
      showError(text("ProfileEdit.Errors.Delete"));
      return;
    }
    report(InteractionType.BuyerPreferencePersonalizationDeleteSubProfileDeleted, idOf(profile));
    leave();
  }

  function confirmDeletion(profile: BuyerProfile) {
    report(InteractionType.BuyerPreferencePersonalizationDeleteSubProfileTapped, idOf(profile));
    showAlert({
      title: `${text("ProfileEdit.DeleteTitle")} ${profile.name ?? ""}`.trim(),
      message: text("ProfileEdit.DeleteWarningMessage"),
      cancelText: text("Cancel"),
      onCancel: () =>
        report(InteractionType.BuyerPreferencePersonalizationDeleteSubProfileCancelTapped, idOf(profile)),
      destructiveText: text("ProfileEdit.DeleteTitle"),
      onDestructive: () => void remove(profile),
    });
  }

  const { send } = useActions(() => ({
    showOverflowMenu(profile: BuyerProfile) {
      report(InteractionType.BuyerPreferencePersonalizationOverflowMenuTapped, idOf(profile));
      showListSheet(
        [
          { text: text("Edit"), iconName: "edit", onPress: () => send.handleEdit(profile) },
          {
            text: text("ProfileEdit.DeleteTitle"),
            iconName: "delete",
            iconColor: "text-critical",
            color: "text-critical",
            onPress: () => confirmDeletion(profile),
          },
        ],
        {
          header: { title: profile.name ?? "" },
          onDismiss: () =>
            report(InteractionType.BuyerPreferencePersonalizationOverflowMenuDismissed, idOf(profile)),
        },
      );
    },
    handleCreate() {
      report(InteractionType.BuyerPreferencePersonalizationCreateSubProfileTapped);
      openForm(text("ProfileEdit.CreateTitle"), undefined, () =>
        report(InteractionType.BuyerPreferencePersonalizationSubProfileCreateDismissed),
      );
    },
    handleEdit(profile: BuyerProfile) {
      report(InteractionType.BuyerPreferencePersonalizationEditSubProfileTapped, idOf(profile));
      openForm(text("ProfileEdit.EditTitle"), profile, () =>
        report(InteractionType.BuyerPreferencePersonalizationSubProfileUpdateDismissed, idOf(profile)),
      );
    },
  }));
  return send;
}

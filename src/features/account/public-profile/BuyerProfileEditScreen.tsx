import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { Button } from "@/shared/components/buttons/Button";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";
import { Spacing } from "@/shared/components/theme/sizes";
import { MAX_BIO_LENGTH, MAX_DISPLAY_NAME_LENGTH } from "@/shop/account/profileFault";
import { BuyerAccountAvatarEditable } from "./BuyerAccountAvatarEditable";
import { BuyerProfileHeaderSkeleton } from "./BuyerProfileHeader";
import { useBuyerProfile } from "./useBuyerProfile";
import { useBuyerProfileEditActions } from "./useBuyerProfileEditActions";

interface Props {
  route: { params: { handle: string } };
}

/** What others see of the user, for them to change. */
export function BuyerProfileEditScreen({ route: { params } }: Props) {
  const { userProfile, isLoading, refetch } = useBuyerProfile(params.handle);
  return (
    <ScrollableLayout
      screenName={PageType.BuyerProfileEdit}
      headerOptions={{ title: t("AccountV2.BuyerProfileEdit.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      keyboardShouldPersistTaps="handled"
      loading={isLoading}
      LoadingComponent={<BuyerProfileHeaderSkeleton />}
    >
      {userProfile ? (
        <EditForm
          handle={params.handle}
          displayName={userProfile.displayName ?? ""}
          bio={userProfile.bio ?? ""}
        />
      ) : (
        <QueryErrorView refetch={refetch} />
      )}
    </ScrollableLayout>
  );
}

function EditForm({ handle, ...saved }: { handle: string; displayName: string; bio: string }) {
  const { profile, faults, isChanged, isSaving, save, change } = useBuyerProfileEditActions(
    handle,
    saved,
    useLeaveScreen(),
  );
  return (
    <VStack gap="space-24">
      <BuyerAccountAvatarEditable />
      <VStack gap="space-16">
        <TextField
          label={t("AccountV2.BuyerProfileEdit.NameEdit.Label")}
          value={profile.displayName}
          onChangeText={(displayName) => change({ displayName })}
          error={faults.display_name}
          maxLength={MAX_DISPLAY_NAME_LENGTH}
          showTextCount
          autoCapitalize="words"
          autoComplete="name"
        />
        <TextField
          label={t("AccountV2.BuyerProfileEdit.BioEdit.Label")}
          value={profile.bio}
          onChangeText={(bio) => change({ bio })}
          error={faults.bio}
          maxLength={MAX_BIO_LENGTH}
          showTextCount
          multiline
        />
      </VStack>
      <Button
        size="l"
        text={t("AccountV2.BuyerProfileEdit.Save")}
        disabled={!isChanged}
        loading={isSaving}
        onPress={save}
      />
    </VStack>
  );
}

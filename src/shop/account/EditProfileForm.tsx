import { useApolloClient } from "@apollo/client/react";
import { useContext, useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { AccountsAvatarDocument, type AccountsAvatarQuery } from "@/network/session/accountsAvatar.generated";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { VStack } from "@/shared/components/layout/Stack";
import { DismissSheetContext } from "@/shared/components/sheets/sheetContext";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { MAX_DISPLAY_NAME_LENGTH, profileFaultOf } from "./profileFault";
import { useAvatarUrl } from "./useAvatarUrl";
import {
  UserProfileUpdateMutationDocument,
  type UserProfileUpdateMutationMutation,
} from "./userProfile.generated";

type Payload =
  Pick<NonNullable<UserProfileUpdateMutationMutation["userProfileInfoSet"]>, "userErrors"> | null | undefined;

export interface EditedProfile {
  currentUser: AccountsAvatarQuery["currentUser"];
}

/** The name that others see. Stands in a sheet, which it closes when the name is saved. */
export function EditProfileForm({ currentUser }: EditedProfile) {
  const [displayName, setDisplayName] = useState(currentUser?.displayName ?? "");
  const [fault, setFault] = useState<string>();
  const [isSaving, setSaving] = useState(false);
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const dismissSheet = useContext(DismissSheetContext);
  const avatarUrl = useAvatarUrl({ currentUser });
  const name = displayName.trim();

  const updateName = () =>
    makeChange(client, {
      async send(): Promise<Payload> {
        const variables = { displayName: name };
        const { data } = await client.mutate({ mutation: UserProfileUpdateMutationDocument, variables });
        return data?.userProfileInfoSet;
      },
      question: { query: AccountsAvatarDocument, variables: {} },
      find: (data) => (data.currentUser?.displayName === name ? { userErrors: [] } : undefined),
    });

  const save = async () => {
    if (!name || isSaving) return;
    setSaving(true);
    try {
      const payload = await updateName();
      const refusal = payload?.userErrors[0];
      const aboutName = refusal && profileFaultOf(refusal);
      if (aboutName) return setFault(aboutName.text);
      if (refusal || !payload) return showError(refusal?.message);
      refetchShown(client, "AccountsAvatar", "CurrentUser");
      dismissSheet();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    } finally {
      setSaving(false);
    }
  };

  return (
    <VStack paddingHorizontal="screen-margin" gap="space-16">
      <VStack alignItems="center" gap="space-12">
        <Avatar
          shape="circle"
          size="xl"
          image={avatarUrl ? createReducedImageFromUrl(avatarUrl) : undefined}
          name={name || currentUser?.email}
        />
        <Text color="text-secondary" textAlign="center">
          {t("AccountV2.BuyerProfileEdit.NameEdit.Description")}
        </Text>
      </VStack>
      <TextField
        label={t("AccountV2.BuyerProfileEdit.NameEdit.Label")}
        value={displayName}
        onChangeText={(text) => {
          setDisplayName(text);
          setFault(undefined);
        }}
        error={fault}
        autoFocus
        autoCapitalize="words"
        autoComplete="name"
        maxLength={MAX_DISPLAY_NAME_LENGTH}
        showTextCount
        returnKeyType="done"
        onSubmitEditing={save}
      />
      <Button
        size="l"
        text={t("AccountV2.BuyerProfileEdit.Save")}
        disabled={!name}
        loading={isSaving}
        onPress={save}
      />
    </VStack>
  );
}

import { useApolloClient } from "@apollo/client/react";
import { useContext, useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { DismissSheetContext } from "@/shared/components/sheets/sheetContext";
import { useToast } from "@/shared/components/toast/useToast";
import { containsEmoji } from "./containsEmoji";
import {
  CurrentUserAccountDocument,
  UserNameUpdateDocument,
  type UserNameUpdateMutation,
} from "./login.generated";

type Payload = UserNameUpdateMutation["userNameUpdate"] | undefined;

interface Name {
  firstName: string;
  lastName: string;
}

/** What is wrong with each part; empty for a name that can be saved. */
function faultsOf({ firstName, lastName }: Name): Partial<Name> {
  if (!firstName && !lastName) return { firstName: t("Account.AccountLogin.EditName.Missing") };
  const characters = t("Account.AccountLogin.EditName.Characters");
  return {
    ...(containsEmoji(firstName) && { firstName: characters }),
    ...(containsEmoji(lastName) && { lastName: characters }),
  };
}

/** Stands in a sheet, which it closes when the name is saved. */
export function EditNameForm(saved: Name) {
  const [name, setName] = useState(saved);
  const [faults, setFaults] = useState<Partial<Name>>({});
  const { isBusy, run } = useOneAtATime();
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const dismissSheet = useContext(DismissSheetContext);
  const lastNameField = useRef<TextInputInstance>(null);

  const change = (part: Partial<Name>) => {
    setName({ ...name, ...part });
    setFaults({});
  };

  const saveName = (variables: Name) =>
    makeChange(client, {
      async send(): Promise<Payload> {
        const { data } = await client.mutate({ mutation: UserNameUpdateDocument, variables });
        return data?.userNameUpdate;
      },
      question: { query: CurrentUserAccountDocument, variables: {} },
      find({ currentUser }) {
        const isSaved =
          (currentUser?.firstName ?? "") === variables.firstName &&
          (currentUser?.lastName ?? "") === variables.lastName;
        return isSaved ? { user: null, userErrors: [] } : undefined;
      },
    });

  const save = async (entered: Name) => {
    try {
      const payload = await saveName(entered);
      if (!payload) throw new Error("The name wasn't saved");
      const refusal = payload.userErrors[0];
      if (refusal) return showError(refusal.message);
      // The answer got lost, and with it the name that others see.
      if (!payload.user) refetchShown(client, "AccountsAvatar", "CurrentUser");
      dismissSheet();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    }
  };
  const submit = () => {
    const entered = { firstName: name.firstName.trim(), lastName: name.lastName.trim() };
    const found = faultsOf(entered);
    setFaults(found);
    if (Object.keys(found).length === 0) void run(() => save(entered));
  };

  return (
    <Box paddingHorizontal="screen-margin" gap="space-12">
      <TextField
        label={t("Account.AccountLogin.EditName.FirstName")}
        value={name.firstName}
        onChangeText={(firstName) => change({ firstName })}
        error={faults.firstName}
        autoFocus
        autoCapitalize="words"
        autoComplete="given-name"
        returnKeyType="next"
        nextFocusableInput={{
          focus: () => lastNameField.current?.focus(),
          blur: () => lastNameField.current?.blur(),
        }}
      />
      <TextField
        ref={lastNameField}
        label={t("Account.AccountLogin.EditName.LastName")}
        value={name.lastName}
        onChangeText={(lastName) => change({ lastName })}
        error={faults.lastName}
        autoCapitalize="words"
        autoComplete="family-name"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <Box paddingTop="space-12">
        <Button
          size="l"
          variant="primary"
          text={t("Account.AccountLogin.EditName.Save")}
          loading={isBusy}
          onPress={submit}
        />
      </Box>
    </Box>
  );
}

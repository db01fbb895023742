import type { ReactElement } from "react";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { EditNameForm } from "./EditNameForm";
import { CurrentUserAccountDocument } from "./login.generated";

/** One part of how the user signs in. */
export interface AccountField {
  name: string;
  value: string;
  empty: boolean;
  /** Where it can be changed, if anywhere. */
  editType: "app" | "web" | "disabled";
  /** For what the app changes itself. */
  form?: ReactElement;
}

/** Without an answer there are none: who has a name would be asked to add one. */
export function useAccountFields() {
  const { data, loading, error, refetch } = useQuery(CurrentUserAccountDocument, {
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const user = data?.currentUser;

  const fields = [
    field(t("Account.AccountLogin.Email"), user?.email, "disabled"),
    // A number that is not confirmed yet signs nobody in.
    user?.phoneOwnershipVerified && field(t("Account.AccountLogin.Phone"), data?.userPhoneNumber, "web"),
    nameField(user?.firstName ?? "", user?.lastName ?? ""),
  ];
  return {
    fields: fields.filter((shown) => !!shown),
    isLoading: loading && !data,
    hasFailed: !!error && !data,
    retry: () => void refetch().catch(() => undefined),
  };
}

const field = (
  name: string,
  value: string | null | undefined,
  editType: AccountField["editType"],
): AccountField => ({ name, value: value ?? "", empty: !value, editType });

function nameField(firstName: string, lastName: string): AccountField {
  const name = t("Account.AccountLogin.Name");
  const empty = !firstName && !lastName;
  return {
    name,
    value: empty
      ? t("Modals.EditAccountField.TitleAdd", { field: name.toLowerCase() })
      : t("Modals.EditAccountField.FullName", { firstName, lastName }).trim(),
    empty,
    editType: "app",
    form: <EditNameForm firstName={firstName} lastName={lastName} />,
  };
}

import { ScrollView } from "react-native";
import { RowActionsContext } from "@/shared/components/accessibility/rowActions";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { ListRow } from "@/shared/components/lists/ListRow";
import type { DismissModal } from "@/shared/components/modal/types";
import { LIST_SHEET_ROW_TEST_ID } from "@/shared/components/sheets/ListSheetRows";
import { CopyEmailButton, useCopyEmail } from "./CopyEmailButton";
import type { StoreContactFragment } from "./contact.generated";
import { allExcept, buildContactData } from "./contactData";
import { useOpenSocialLink } from "./useOpenSocialLink";

interface Props {
  contacts: readonly StoreContactFragment[];
  dismiss: DismissModal;
}

/** The ways to reach a store, as rows that open them. */
export function StoreContactSheet({ contacts, dismiss }: Props) {
  const rows = useContactRows(contacts);
  const copyEmail = useCopyEmail(rows.find(({ key }) => key === "email")?.text ?? "");
  return (
    <ScrollView testID="StoreContactSheet" alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
      {rows.map(({ key, text, iconName, onPress }) => (
        // Screen readers don't reach the button in the row.
        <RowActionsContext key={key} value={key === "email" ? [copyEmail] : []}>
          <ListRow
            testID={LIST_SHEET_ROW_TEST_ID}
            text={text}
            iconName={iconName}
            iconSize="xl"
            rightElement={key === "email" ? <CopyEmailButton {...copyEmail} /> : undefined}
            onPress={() => {
              if (dismiss()) void onPress();
            }}
          />
        </RowActionsContext>
      ))}
    </ScrollView>
  );
}

/** With the address and the number themselves. */
export function useContactRows(contacts: readonly StoreContactFragment[]) {
  const openInAppLink = useOpenInAppLink();
  const openSocialLink = useOpenSocialLink();
  const phone = contacts.find(({ method, methodTarget }) => method === "phone" && methodTarget)?.methodTarget;
  return buildContactData(allExcept(["web"], contacts), {
    openInAppLink,
    openSocialLink,
    showEmailAddress: true,
  }).map((row) => (row.key === "phone" && phone ? { ...row, text: phone } : row));
}

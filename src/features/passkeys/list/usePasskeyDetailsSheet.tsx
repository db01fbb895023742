import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { getFormattedPasskeyDate, getHasPasskeyBeenUsedInThePastYear } from "./dates";
import { PasskeyDataRow } from "./PasskeyDataRow";

interface Passkey {
  name: string;
  createdAt?: string | null;
  lastSeenAt?: string | null;
  /** The user wants to delete it. */
  onDelete: () => void;
}

export function usePasskeyDetailsSheet() {
  const showSheet = useSheet();
  return {
    showDetails: ({ name, createdAt, lastSeenAt, onDelete }: Passkey) =>
      showSheet(
        (dismiss) => (
          <Box gap="space-12" paddingHorizontal="screen-margin">
            <PasskeyDataRow
              label={t("Account.AccountLogin.Passkeys.PasskeyDetails.Created")}
              value={getFormattedPasskeyDate(createdAt)}
            />
            <PasskeyDataRow
              label={t("Account.AccountLogin.Passkeys.PasskeyDetails.LastUsed")}
              value={getFormattedPasskeyDate(lastSeenAt)}
              variant={lastSeenAt && !getHasPasskeyBeenUsedInThePastYear(lastSeenAt) ? "warning" : "normal"}
            />
            <Box paddingTop="space-12">
              <Button
                size="l"
                variant="outlined-dangerous"
                text={t("Account.AccountLogin.Passkeys.DeletePasskey.Destructive")}
                onPress={() => {
                  dismiss();
                  onDelete();
                }}
              />
            </Box>
          </Box>
        ),
        { header: { title: name } },
      ),
  };
}

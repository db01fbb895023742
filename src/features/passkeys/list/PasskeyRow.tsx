import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import type { PasskeyFragment } from "../passkeys.generated";
import { usePasskeyDeletion } from "../usePasskeyDeletion";
import { DeviceIcon } from "./DeviceIcon";
import { PasskeyRowSubtext } from "./PasskeyRowSubtext";
import { passkeyIcon } from "./passkeyIcon";
import { useDeletePasskeySheet } from "./useDeletePasskeySheet";
import { usePasskeyDetailsSheet } from "./usePasskeyDetailsSheet";

export function PasskeyRow(passkey: PasskeyFragment) {
  const { createdAt, lastSeenAt, deviceType } = passkey;
  const name = passkey.name || t("Account.AccountLogin.Passkeys.Passkey");
  const externalId = passkey.externalId ?? "";
  const icon = passkeyIcon(deviceType);

  const { deletePasskey } = usePasskeyDeletion({ pageType: PageType.AccountLogin });
  const { showDeletePasskeySheet } = useDeletePasskeySheet({
    externalId,
    icon,
    onDelete: () => deletePasskey(externalId),
  });
  const { showDetails } = usePasskeyDetailsSheet();

  return (
    <ListRow
      leftElement={<DeviceIcon icon={icon} />}
      textElement={
        <>
          <Text>{name}</Text>
          <PasskeyRowSubtext createdAt={createdAt} lastSeenAt={lastSeenAt} />
        </>
      }
      rightElement={<Icon name="right-chevron" color="text-tertiary" />}
      onPress={() => showDetails({ name, createdAt, lastSeenAt, onDelete: showDeletePasskeySheet })}
    />
  );
}

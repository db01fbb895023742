import { PayConfirmStatus } from "@app/schema";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { isPayUser } from "@/network/session/accounts";
import { Box } from "@/shared/components/box/Box";
import { Divider } from "@/shared/components/layout/Divider";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { PasskeysDocument } from "../passkeys.generated";
import { usePasskeySupported } from "../support";
import { PasskeyPlaceholder } from "./PasskeyPlaceholder";
import { PasskeyRow } from "./PasskeyRow";
import { PasskeySectionHeader } from "./PasskeySectionHeader";
import { useAddPasskey } from "./useAddPasskey";

/** The user's passkeys, for those who can have some: they belong to the wallet's account. */
export function PasskeySection() {
  const { isPasskeySupported } = usePasskeySupported();
  const { status } = usePayStatus({
    queryVars: {
      fetchPolicy: "cache-and-network",
      skip: !isPasskeySupported,
      useDefaultErrorHandling: false,
    },
  });
  const mustConfirmPhone = status === PayConfirmStatus.must_confirm_phone_number;
  return isPasskeySupported && isPayUser(status) && <Passkeys mustConfirmPhone={mustConfirmPhone} />;
}

function Passkeys({ mustConfirmPhone }: { mustConfirmPhone: boolean }) {
  const { pageViewUuid } = usePageViewUuid();
  const add = useAddPasskey({ mustConfirmPhone });

  return (
    <Box>
      <Divider variant="section_divider" marginVertical="space-16" />
      <PasskeySectionHeader pageViewUuid={pageViewUuid} onAddPasskey={add} />
      <PasskeyList />
    </Box>
  );
}

function PasskeyList() {
  const { data, loading, refetch } = useQuery(PasskeysDocument, {
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const passkeys = data?.webauthnCredentials;

  if (passkeys?.length) return passkeys.map((passkey) => <PasskeyRow key={passkey.id} {...passkey} />);
  if (!passkeys && loading) return <PasskeyPlaceholder />;
  return (
    <Box paddingHorizontal="screen-margin" paddingVertical="space-12">
      <Text variant="bodySmall" color="text-secondary">
        {t(passkeys ? "Account.AccountLogin.Passkeys.None" : "Account.AccountLogin.Passkeys.NotLoaded")}
      </Text>
      {!passkeys && (
        <TextButton textPaddingHorizontal="space-0" onPress={() => refetch().catch(() => undefined)}>
          {t("Account.AccountLogin.Passkeys.Retry")}
        </TextButton>
      )}
    </Box>
  );
}

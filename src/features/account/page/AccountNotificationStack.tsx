import { NotificationStack } from "@/features/orders/notices/NotificationStack";
import { useAccountPasskeyNotification } from "./useAccountPasskeyNotification";

/** What the account page has to tell. Nothing mostly. */
export function AccountNotificationStack() {
  const passkey = useAccountPasskeyNotification();
  if (!passkey) return null;
  return (
    <NotificationStack
      notifications={[passkey]}
      wrapperProps={{ paddingTop: "space-16", marginBottom: "-space-8", testID: "account-notifications" }}
    />
  );
}

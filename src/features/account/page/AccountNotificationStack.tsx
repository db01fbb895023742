import { useFocusEffect } from "@react-navigation/native";
import { type RefObject, useCallback, useEffect, useState } from "react";
import { NotificationStack } from "@/features/orders/notices/NotificationStack";
import { useAccountPasskeyNotification } from "./useAccountPasskeyNotification";

interface Props {
  /** The user has begun to press and scroll. */
  isPageInUse: RefObject<boolean>;
}

/**
 * What the account page has to tell. Nothing mostly. It is known late: from a page in use it would push away what the
 * user is about to press, and so it waits for their next visit.
 */
export function AccountNotificationStack({ isPageInUse }: Props) {
  const passkey = useAccountPasskeyNotification();
  const isKnown = passkey !== undefined;
  const [isPlaced, setPlaced] = useState(false);
  const place = useCallback(() => {
    if (isKnown && !isPageInUse.current) setPlaced(true);
  }, [isKnown, isPageInUse]);
  useEffect(place, [place]);
  useFocusEffect(place);

  if (!passkey || !isPlaced) return null;
  return (
    <NotificationStack
      notifications={[passkey]}
      wrapperProps={{ paddingTop: "space-16", marginBottom: "-space-8", testID: "account-notifications" }}
    />
  );
}

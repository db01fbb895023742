import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { useRequestPermissionAndDeviceRegister } from "@/shop/notifications/useRequestPermissionAndDeviceRegister";

/** The system asks whether the app may tell the buyer when they are in. Any answer leads on. */
export function DropNotificationsStep({ onAnswer }: { onAnswer: () => void }) {
  const requestPermission = useRequestPermissionAndDeviceRegister();
  const { send } = useActions(() => ({
    ask: () => requestPermission().catch(bugsnag.warn).finally(onAnswer),
  }));
  useEffect(() => void send.ask(), [send]);
  return null;
}

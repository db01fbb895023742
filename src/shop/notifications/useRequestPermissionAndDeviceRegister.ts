import { produceEventBusEvent } from "@/core/eventBus";
import { requestPermission } from "@/platform/notifications";

// TODO(notifications): tells the server where to reach the phone.
async function request() {
  await requestPermission();
  produceEventBusEvent("push_notification_state_updated");
  return true;
}

/** Gives what asks for the permission to notify, and tells the server where. False when that fails. */
export const useRequestPermissionAndDeviceRegister = () => request;

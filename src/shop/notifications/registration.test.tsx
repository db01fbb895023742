import { useApolloClient } from "@apollo/client/react";
import { act, waitFor } from "@testing-library/react-native";
import { useEffect } from "react";
import { AppState } from "react-native";
import { observeEventBus } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { beginSession, endSession } from "@/network/session/authentication";
import { keyValueStore } from "@/platform/keyValueStore";
import { decide } from "@/platform/notifications/index.web";
import { renderApp } from "@/testing/renderApp";
import { checkPushPermissionStatusChange } from "./checkPushPermissionStatusChange";
import { PushTokenRegistrar } from "./PushTokenRegistrar";
import { shouldAskForPushNotifications } from "./shouldAskForPushNotifications";
import { useRequestPermissionAndDeviceRegister } from "./useRequestPermissionAndDeviceRegister";

const accepted = { deviceRegister: { userErrors: [] } };
const refused = { deviceRegister: { userErrors: [{ message: "No device id" }] } };

function Started({ userId }: { userId: string }) {
  const client = useApolloClient();
  useEffect(() => {
    beginSession(client, userId);
    return endSession;
  }, [client, userId]);
  return <PushTokenRegistrar />;
}

/** The app starts with this user. Gives whether the server heard that they allow notifications, each time. */
async function start(userId: string, answer: unknown = accepted) {
  const { requests, unmount } = await renderApp(<Started userId={userId} />, {
    network: { DeviceRegister: answer },
  });
  await act(() => sleep(20));
  await unmount();
  return choicesIn(requests);
}

const choicesIn = (requests: Awaited<ReturnType<typeof renderApp>>["requests"]) =>
  requests.filter(({ name }) => name === "DeviceRegister").map(({ sent }) => sent.pushPermissionGranted);

test("the server hears of the phone when something is new, and until it has taken it", async () => {
  decide("undetermined");
  expect(await start("1", refused)).toEqual([false]);
  expect(await start("1", new Error("busy"))).toEqual([false]);
  expect(await start("1")).toEqual([false]);
  expect(await start("1")).toEqual([]);
  decide("authorized");
  expect(await start("1")).toEqual([true]);
  expect(await start("2")).toEqual([true]);
  expect(await start("2")).toEqual([]);
  await keyValueStore.setItem("registeredDeviceTokenData", "{broken");
  expect(await start("2")).toEqual([true]);
});

test("who comes back from the phone's settings hears from the server without starting the app anew", async () => {
  decide("rejected");
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  const { requests } = await renderApp(<Started userId="3" />, { network: { DeviceRegister: accepted } });
  await waitFor(() => expect(choicesIn(requests)).toEqual([false]));
  decide("authorized");
  for (const state of ["background", "active"] as const)
    await act(async () => listen.mock.calls.forEach(([, listener]) => void listener(state)));
  await waitFor(() => expect(choicesIn(requests)).toEqual([false, true]));
});

let request: () => Promise<boolean>;
function Asking() {
  const ask = useRequestPermissionAndDeviceRegister();
  useEffect(() => {
    request = ask;
  }, [ask]);
  return null;
}

test.each([
  ["taken", accepted, true],
  ["refused", refused, true],
  ["lost", () => Promise.reject(new TypeError("offline")), false],
])("who is asked is told to the screens, also when the registration is %s", async (_case, answer, result) => {
  decide("undetermined");
  const hear = jest.fn();
  const stop = observeEventBus(["push_notification_state_updated"], hear);
  const { requests } = await renderApp(<Asking />, { network: { DeviceRegister: answer } });
  expect(await shouldAskForPushNotifications({ currentStatusCondition: "undetermined" })).toBe(true);
  expect(await request()).toBe(result);
  expect(requests[0]?.sent).toMatchObject({ pushToken: "browser", pushPermissionGranted: true });
  expect(hear).toHaveBeenCalledTimes(1);
  expect(await shouldAskForPushNotifications()).toBe(false);
  stop();
});

test("a choice made outside the app is reported once, and none where there are no notifications", async () => {
  const reportEvent = jest.fn();
  const onAccept = jest.fn();
  const check = () => checkPushPermissionStatusChange({ reportEvent, onAccept });
  decide(undefined);
  expect(await check()).toBeUndefined();
  decide("undetermined");
  expect(await check()).toBe("skip");
  expect(reportEvent).not.toHaveBeenCalled();
  decide("authorized");
  await check();
  await check();
  expect(reportEvent.mock.calls).toEqual([
    [{ type: "push_notification_status_change", newChoice: "accept", previousChoice: "skip" }],
  ]);
  expect(onAccept).toHaveBeenCalledTimes(2);
});

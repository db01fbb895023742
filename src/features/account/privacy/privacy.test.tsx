import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { dataSharingOptOutSignal } from "@/analytics/consent";
import { ADS_OPT_OUT_URL } from "@/core/endpoints";
import { sharedSlot } from "@/core/state/sharedState";
import * as browser from "@/platform/inAppBrowser";
import { renderNavigation } from "@/testing/renderNavigation";
import { ConsentQueries } from "./ConsentQueries";
import { activitySync } from "./PrivacyProvider";

const settings = (shoppingActivitySync: string | null, dataSharingOptOut = false) => ({
  userPrivacySettings: { __typename: "UserPrivacySettings", dataSharingOptOut, shoppingActivitySync },
});

const toast = sharedSlot("toastDescription", null);

beforeEach(() => {
  toast.value = null;
  dataSharingOptOutSignal.value = undefined;
});

async function open(network: Parameters<typeof renderNavigation>[1] & object) {
  const { navigation } = await renderNavigation(<ConsentQueries />, network);
  await act(async () => navigation.navigate("Account.Privacy"));
}

test("an opt-out on the privacy site counts as soon as its page closes", async () => {
  let hasOptedOut = false;
  const openPage = jest.spyOn(browser, "openInAppBrowser").mockImplementation(async () => {
    hasOptedOut = true;
    return true;
  });
  await open({ network: { UserPrivacySettingsQuery: () => settings(null, hasOptedOut) } });
  await waitFor(() => expect(dataSharingOptOutSignal.value).toBe(false));
  expect(screen.queryByRole("switch")).toBeNull();

  await fireEvent.press(await screen.findByText("Your data and ads"));
  await screen.findByText(/^You’ve opted out/);
  expect(openPage).toHaveBeenCalledWith(ADS_OPT_OUT_URL, expect.anything());
  expect(dataSharingOptOutSignal.value).toBe(true);

  // On some phones the site is another app's.
  hasOptedOut = false;
  await act(async () => {
    const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
    for (const state of ["background", "active"] as const) for (const tell of listeners) tell(state);
  });
  await waitFor(() => expect(dataSharingOptOutSignal.value).toBe(false));
});

test("an opt-out that couldn't be asked for at the start counts as soon as it can", async () => {
  let tries = 0;
  const network = {
    UserPrivacySettingsQuery() {
      tries += 1;
      if (tries < 3) throw new TypeError("offline");
      return settings(null, true);
    },
  };
  await renderNavigation(<ConsentQueries />, { network });
  await waitFor(() => expect(dataSharingOptOutSignal.value).toBe(true));
});

test("the switch shows what the server has taken", async () => {
  const save = jest
    .fn()
    .mockReturnValueOnce({
      userPrivacySettingsSet: { userPrivacySettings: null, userErrors: [{ message: "" }] },
    })
    .mockReturnValueOnce({ userPrivacySettingsSet: { ...settings("DISABLED"), userErrors: [] } });
  await open({ network: { UserPrivacySettingsQuery: settings("ENABLED"), UserPrivacySettingsSet: save } });
  const row = await screen.findByRole("switch", { name: "Shopping activity sync" });

  for (const isOn of [true, false]) {
    await fireEvent.press(row);
    await waitFor(() =>
      expect(save).toHaveBeenLastCalledWith({ input: { shoppingActivitySyncEnabled: false } }),
    );
    await waitFor(() => expect(row.props.accessibilityState.checked).toBe(isOn));
    if (isOn) await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  }
  expect(save).toHaveBeenCalledTimes(2);
});

test("a change of the switch whose answer is lost counts as what the server says of it", async () => {
  let status = "ENABLED";
  const save = jest.fn(() => {
    status = "DISABLED";
    throw new TypeError("offline");
  });
  await open({ network: { UserPrivacySettingsQuery: () => settings(status), UserPrivacySettingsSet: save } });
  const row = await screen.findByRole("switch", { name: "Shopping activity sync" });
  await fireEvent.press(row);
  await waitFor(() => expect(activitySync.peek()).toBe("DISABLED"));
  expect(row.props.accessibilityState.checked).toBe(false);
  expect(toast.peek()).toBeNull();
});

test.each([
  ["a failure", new Error("down")],
  ["an empty answer", { userPrivacySettings: null }],
])("after %s the settings can be asked for again", async (_, answer) => {
  let isDown = true;
  await open({ network: { UserPrivacySettingsQuery: () => (isDown ? answer : settings(null)) } });
  await screen.findByTestId("query-error");
  isDown = false;
  await fireEvent.press(screen.getByTestId("error-view-cta"));
  await screen.findByText("Privacy policy");
});

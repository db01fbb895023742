import { act, waitFor } from "@testing-library/react-native";
import { dataSharingOptOutSignal } from "@/analytics/consent";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { renderApp } from "@/testing/renderApp";
import { AnalyticsRoot } from "./AnalyticsRoot";
import { followUser } from "./state/followUser";

let registerUser: ReturnType<typeof useRegisterUser>;
function Session() {
  registerUser = useRegisterUser({ skipPrefetchHomeFeed: true });
  return null;
}

test("a guest who signs in as somebody else is asked anew what they consent to", async () => {
  followUser();
  // It fails where it needs the server, which is down for all but the consent.
  const signIn = (userId: string) =>
    act(async () => {
      registerUser({ userId }).catch(() => undefined);
    });

  let answer = (_settings: object) => {};
  const down = new Error("down");
  const network = {
    UserPrivacySettingsQuery: () => new Promise((resolve) => (answer = resolve)),
    ...{ CurrentJurisdiction: down, CurrentUser: down, EnabledFlags: down },
    ...{ EphemeralMessages: down, ShoppingEvents: down },
  };
  const { requests } = await renderApp(
    <AnalyticsRoot>
      <Session />
    </AnalyticsRoot>,
    { network },
  );
  const timesAsked = () => requests.filter(({ name }) => name === "UserPrivacySettingsQuery").length;
  const hasNoOptOut = { userPrivacySettings: { dataSharingOptOut: false } };

  await signIn("1");
  await waitFor(() => expect(timesAsked()).toBe(1));
  answer(hasNoOptOut);
  await waitFor(() => expect(dataSharingOptOutSignal.value).toBe(false));

  await signIn("2");
  expect(dataSharingOptOutSignal.value).toBeUndefined();
  await waitFor(() => expect(timesAsked()).toBe(2));
  answer(hasNoOptOut);
  await waitFor(() => expect(dataSharingOptOutSignal.value).toBe(false));
});

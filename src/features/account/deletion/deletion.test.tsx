import CookieManager from "@preeternal/react-native-cookie-manager";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { onSignOutSignal } from "@/network/tokens/signOutSignal";
import { keyValueStore } from "@/platform/keyValueStore";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const CODE = "123456";
const refused = (code: string) => ({ userErrors: [{ code, message: code }] });
const done = { userErrors: [] };

let registerUser: ReturnType<typeof useRegisterUser>;
function Session() {
  registerUser = useRegisterUser({ skipPrefetchHomeFeed: true });
  return null;
}

async function open(answers: Answers) {
  Object.assign(CookieManager, { clearAllStores: async () => true });
  const { navigation } = await renderNavigation(<Session />, {
    network: {
      CurrentUser: { currentUser: null, accounts: [] },
      EnabledFlags: { enabledFlags: { features: [], experiments: [], sessionConsistentFeatures: "" } },
      PayUserStatus: { payUserStatus: { __typename: "PayUserStatus", status: "confirmed" } },
      PayUserInfo: { payUserInfo: { hasInstallments: false } },
      UserDeleteInitiate: { userDeleteInitiate: done },
      ...answers,
    },
  });
  await act(() => registerUser({ userId: "12" }));
  await keyValueStore.setItem("ofTheUser", "12");
  await act(async () => navigation.navigate("Modals", { screen: "Account.Delete" }));
  return { route: () => navigation.getCurrentRoute()?.name, goBack: () => navigation.goBack() };
}
const begin = async () => fireEvent.press(await screen.findByText("Delete account"));
const enterCode = async () => fireEvent.changeText(await screen.findByLabelText("Code of 6 digits"), CODE);
const isForgotten = async () => (await keyValueStore.getItem("ofTheUser")) === null;

test("the code deletes the account, a wrong one doesn't, and closing the last page signs out", async () => {
  const complete = jest
    .fn()
    .mockReturnValueOnce({ userDeleteComplete: refused("INVALID_DELETION_CODE") })
    .mockReturnValueOnce({ userDeleteComplete: done });
  const { route } = await open({ UserDeleteComplete: complete });
  await begin();
  await enterCode();
  await waitFor(() => expect(complete).toHaveBeenCalledWith({ code: CODE }));
  expect(await isForgotten()).toBe(false);

  await enterCode();
  await screen.findByText("Your account is being deleted");
  expect(route()).toBe("Account.DeleteConfirmation");
  expect(await isForgotten()).toBe(true);
  const signedOut = jest.fn();
  onSignOutSignal(signedOut);
  await fireEvent.press(screen.getByTestId("DELETE_ACCOUNT_CONFIRMATION_CLOSE"));
  expect(signedOut).toHaveBeenCalled();
});

test("an unknown user counts as deleted only after a code whose answer was lost", async () => {
  const complete = jest
    .fn()
    .mockReturnValueOnce({ userDeleteComplete: refused("USER_NOT_FOUND") })
    .mockReturnValueOnce(new Response(null, { status: 502 }))
    .mockReturnValueOnce({ userDeleteComplete: refused("USER_NOT_FOUND") });
  const { route } = await open({ UserDeleteComplete: complete });
  await begin();
  for (const times of [1, 2]) {
    await enterCode();
    await waitFor(() => expect(complete).toHaveBeenCalledTimes(times));
    await screen.findByLabelText("Code of 6 digits");
    expect(await isForgotten()).toBe(false);
  }
  await enterCode();
  await waitFor(() => expect(route()).toBe("Account.DeleteConfirmation"));
  expect(await isForgotten()).toBe(true);
});

test("who begins anew after a code whose answer was lost learns that the account is gone", async () => {
  const initiate = jest.fn().mockReturnValueOnce({ userDeleteInitiate: done });
  const { route, goBack } = await open({
    UserDeleteInitiate: initiate.mockReturnValue({ userDeleteInitiate: refused("USER_NOT_FOUND") }),
    UserDeleteComplete: new Response(null, { status: 502 }),
  });
  await begin();
  await enterCode();
  await screen.findByLabelText("Code of 6 digits");
  await act(async () => goBack());
  await begin();
  await waitFor(() => expect(route()).toBe("Account.DeleteConfirmation"));
  expect(await isForgotten()).toBe(true);
});

test.each(["UserDeleteInitiate", "UserDeleteComplete"])(
  "payments that only the server knows of, at %s, lead to the notice about them",
  async (operation) => {
    const answer = refused("USER_HAS_PENDING_INSTALLMENTS");
    const { route } = await open({ [operation]: { userDeleteInitiate: answer, userDeleteComplete: answer } });
    await begin();
    if (operation === "UserDeleteComplete") await enterCode();
    await fireEvent.press(await screen.findByTestId("ACCOUNT_DELETION_INSTALLMENTS_ACTION"));
    expect(route()).toBe("UpcomingPayments");
  },
);

test("who still pays in instalments isn't offered to delete the account", async () => {
  const subject = { __typename: "PayInstallmentsOrderSummary", status: "due" };
  await open({
    PayUserInfo: { payUserInfo: { hasInstallments: true } },
    UpcomingPayments: {
      payRecurringOrders: {
        nodes: [{ __typename: "PayRecurringOrder", id: "1", subject }],
        pageInfo: { hasNextPage: false },
      },
    },
  });
  await screen.findByText("You still have payments to make");
  expect(screen.queryByText("Delete account")).toBeNull();
});

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { produceEventBusEvent } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const verify = jest.fn((_sent: object) => ({ userErrors: [] as object[] }));

const lose = () => {
  throw new TypeError("offline");
};

async function begin(known: string, answered: unknown, rest: Answers = {}) {
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PayUserStatus: answered,
      PhonePrefix: { country: { code: "US", phoneNumberPrefix: 1 } },
      UserPhoneNumberConfirmInitiate: {
        userPhoneNumberConfirmInitiate: { completionToken: "t", userPhoneNumber: "+1 5", userErrors: [] },
      },
      UserPhoneNumberDiscard: { userPhoneNumberDiscard: { userErrors: [] } },
      UserPhoneNumberVerify: (sent: object) => ({ userPhoneNumberVerify: verify(sent) }),
      ...rest,
    },
  });
  const start = { screen: "PaySignupStart", params: { status: known } };
  await act(async () => navigation.navigate("PaySignupFullScreen", start));
  await screen.findByText("Continue");
  // The status is read anew.
  await act(async () => {});
  await fireEvent.press(screen.getByText("Continue"));
  return () => focusedRoutes(navigation.getState()).map(({ name }) => name);
}
const status = (value: string) => ({ payUserStatus: { __typename: "PayUserStatus", status: value } });

test.each([
  ["unset", status("unset"), "PayEnterPhoneNumber"],
  ["unset", status("unavailable"), "PayEnterEmailAddress"],
  ["unavailable", status("unset"), "PayEnterPhoneNumber"],
  ["unavailable", new Promise(() => undefined), "PayEnterEmailAddress"],
])("who was %s before the server told begins with what is missing now", async (known, answered, next) => {
  const path = await begin(known, answered);
  await waitFor(() => expect(path().at(-1)).toBe(next));
});

test("a number that the wallet has already is confirmed, and that ends the sign-up", async () => {
  const path = await begin("must_confirm_phone_number", status("must_confirm_phone_number"));
  await fireEvent.press(await screen.findByText("Send the code"));
  await fireEvent.changeText(await screen.findByLabelText(/6/), "123456");
  await waitFor(() => expect(path()[0]).toBe("App"));
  expect(verify).toHaveBeenCalledWith({ completionToken: "t", code: "123456" });
});

test("a right code whose answer is lost is neither sent again nor called wrong", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  let isOffline = true;
  const check = jest.fn(lose);
  const path = await begin("must_confirm_phone_number", status("must_confirm_phone_number"), {
    UserPhoneNumberVerify: check,
    WalletNumber: () => (isOffline ? lose() : { currentUser: null, ...status("confirmed") }),
  });
  await fireEvent.press(await screen.findByText("Send the code"));
  const code = await screen.findByLabelText(/6/);
  const toast = sharedSlot("toastDescription", null);
  toast.value = null;
  await fireEvent.changeText(code, "123456");
  await waitFor(() => expect(toast.peek()?.type).toBe("error"));
  expect(path()).toContain("PayVerifyCode");

  isOffline = false;
  await fireEvent.changeText(code, "12345");
  await fireEvent.changeText(code, "123456");
  await waitFor(() => expect(path()[0]).toBe("App"));
  expect(check).toHaveBeenCalledTimes(1);
});

test.each<[string, Answers]>([
  ["", {}],
  [
    ", though the answer was lost,",
    {
      UserPhoneNumberDiscard: lose,
      WalletNumber: { currentUser: null, ...status("unset") },
    },
  ],
])("who has removed the wallet's number%s is asked for another", async (_case, answers) => {
  jest.spyOn(console, "warn").mockImplementation();
  await begin("must_confirm_phone_number", status("must_confirm_phone_number"), answers);
  await fireEvent.press(await screen.findByText("Send the code"));
  await screen.findByLabelText(/6/);
  await fireEvent.press(screen.getAllByText("Use another number").at(-1) as never);
  expect(await screen.findByLabelText("Phone number")).toBeOnTheScreen();
});

test.each([
  ["confirmed", "App"],
  ["must_confirm_phone_number", "PayEnterPhoneNumber"],
])("who signs in to an account with a %s wallet isn't asked for a new one", async (known, next) => {
  let answer = status("unavailable");
  const path = await begin("unavailable", () => answer);
  await screen.findByLabelText("Email");
  answer = status(known);
  await act(async () => produceEventBusEvent("email_verified"));
  await waitFor(() => expect(path()).toContain(next));
  expect(path()).not.toContain("PayEnterEmailAddress");
  expect(screen.queryByLabelText("Phone number")).toBeNull();
});

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { internationalNumber } from "@/features/pay/verification/internationalNumber";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { type TitleAction, type TitleState, titleReducer } from "./useTitleTransition";

const heard: string[] = [];
let stop: () => void;
const backHandlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
const pressBackButton = () => [...backHandlers].reverse().some((handler) => handler({} as never));

beforeEach(() => {
  // The library warns of the function that tells how the first step is reported.
  jest.spyOn(console, "warn").mockImplementation();
  backHandlers.clear();
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, handler) => {
    backHandlers.add(handler);
    return { remove: () => backHandlers.delete(handler) };
  });
  heard.length = 0;
  stop = observeEventBus(
    ["pay_phone_number_confirmed", "checkout_exited", "buy_now_checkout_abandoned"],
    (_payload, id) => heard.push(id),
  );
});
afterEach(() => stop());

const checkout = { __typename: "Checkout", id: "k", url: "https://pay.test/k/tovopay", cartId: "c" };
const sendCode = jest.fn(() => ({ completionToken: "token", userErrors: [] }));
const checkCode = jest.fn((_sent: object): unknown => ({ userErrors: [] }));

async function begin(step: string, params: object = {}, network: Answers = {}) {
  sendCode.mockClear();
  checkCode.mockClear();
  const { navigation } = await renderNavigation(undefined, {
    network: {
      PhonePrefix: { country: { code: "US", phoneNumberPrefix: 1 } },
      UserPhoneNumberSetInitiate: () => ({ userPhoneNumberSetInitiate: sendCode() }),
      UserPhoneNumberConfirmInitiate: () => ({ userPhoneNumberConfirmInitiate: sendCode() }),
      UserPhoneNumberVerify: (sent: object) => ({ userPhoneNumberVerify: checkCode(sent) }),
      ...network,
    },
  });
  const first = { screen: step, params: { brokerId: "7", referrer: "buy_now", checkout, ...params } };
  await act(async () => navigation.push("Checkout", { screen: "CheckoutOnboarding", params: first }));
  return { path: () => focusedRoutes(navigation.getState()).map(({ name }) => name) };
}

const enterCode = (code: string) => fireEvent.changeText(screen.getByLabelText(/6/), code);

test("a new shopper's number is asked for, confirmed by one message's code, and leads to the address", async () => {
  const { path } = await begin("CheckoutPhoneNumber");
  await fireEvent(await screen.findByLabelText("Phone number"), "focus");
  expect(await screen.findByText("+1")).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText("Phone number"), "(503) 555-0142");
  // Both before anything is drawn anew.
  const { onClick } = screen.getByRole("button", { name: "Continue" }).props;
  await act(async () => [onClick({}), onClick({})]);
  expect(await screen.findByText(/503\s555\s0142/)).toBeOnTheScreen();
  expect(sendCode).toHaveBeenCalledTimes(1);
  expect(await screen.findByText("Confirm your phone")).toBeOnTheScreen();

  checkCode.mockReturnValueOnce({ userErrors: [{ message: "invalid_code" }] });
  await enterCode("111111");
  expect(await screen.findByText(/isn’t right/)).toBeOnTheScreen();
  await enterCode("12345");
  expect(screen.queryByText(/isn’t right/)).toBeNull();
  await enterCode("123456");
  await waitFor(() => expect(path().at(-1)).toBe("CheckoutAddress"));
  expect(checkCode).toHaveBeenLastCalledWith({ completionToken: "token", code: "123456" });
  expect(heard).toEqual(["pay_phone_number_confirmed"]);
});

const wallet = {
  phoneNumber: "+1 5",
  completionToken: "",
  progress: { status: "pay account created", phoneNumber: "+1 5" },
};

test("a code that couldn't be checked isn't called wrong", async () => {
  await begin("CheckoutPhoneVerification", wallet, { UserPhoneNumberVerify: new TypeError("offline") });
  await waitFor(() => expect(sendCode).toHaveBeenCalledTimes(1));
  await enterCode("123456");
  await waitFor(() => expect(sharedSlot("toastDescription", null).value).toMatchObject({ type: "error" }));
  expect(screen.queryByText(/isn’t right/)).toBeNull();
});

test("who has details at a store begins with them, or with another number", async () => {
  const payEscrowInfo = { __typename: "PayEscrowInfo", status: "PENDING", maskedPhoneNumber: "•• 42" };
  const { path } = await begin("CheckoutEscrowPhoneVerification", undefined, {
    PayEscrowInfo: {
      payEscrowInfo: { ...payEscrowInfo, reze: { __typename: "Reze", id: "7", name: "Boots" } },
    },
    PayEscrowDiscard: { payEscrowDiscard: { userErrors: [] } },
  });
  expect(await screen.findByText("Check out with your details from Boots")).toBeOnTheScreen();
  expect(sendCode).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText("Enter other details"));
  expect(path().at(-1)).toBe("CheckoutPhoneNumber");
});

test.each([
  ["the header's arrow", () => fireEvent.press(screen.getByTestId("header-back"))],
  ["Android’s back button", async () => act(async () => pressBackButton())],
])("%s leaves the checkout from its first step only", async (_way, goBack) => {
  const { path } = await begin("CheckoutPhoneNumber");
  await fireEvent.changeText(await screen.findByLabelText("Phone number"), "+44 7700 900123");
  await fireEvent.press(screen.getByText("Continue"));
  await waitFor(() => expect(path().at(-1)).toBe("CheckoutPhoneVerification"));
  await goBack();
  expect(path().at(-1)).toBe("CheckoutPhoneNumber");
  expect(heard).toEqual([]);
  await goBack();
  expect(path()[0]).toBe("App");
  expect(heard).toEqual(["checkout_exited", "buy_now_checkout_abandoned"]);
});

test.each([
  ["503 555 0142", 1, "+1 503 555 0142"],
  ["1-503-555-0142", 1, "+1 503 555 0142"],
  ["07700 900123", 44, "+44 7700 900123"],
  ["+44 7700 900123", 1, "+44 7700 900123"],
  ["7700 900123", undefined, undefined],
  ["503", 1, undefined],
])("the number %s from the country %s is %s", (typed, prefix, expected) => {
  expect(internationalNumber(typed, prefix)).toBe(expected);
});

test("a title that changes while the old one fades is shown as it is in the end", () => {
  const text = (title: string) => ({ title, subTitle: "" });
  const start = (title: string): TitleAction => ({ type: "START_TRANSITION", ...text(title) });
  const first: TitleState = { state: "init", displayText: text("A"), targetText: text("A") };
  const states = [
    start("B"),
    start("C"),
    { type: "FADE_OUT_COMPLETE" } as const,
    { type: "UPDATE_COMPLETE" } as const,
    start("D"),
    { type: "FADE_IN_COMPLETE" } as const,
  ].map(
    (
      (current) => (action: TitleAction) =>
        (current = titleReducer(current, action))
    )(first),
  );
  expect(states.map(({ state, displayText }) => `${state} ${displayText.title}`)).toEqual([
    "out A",
    "out A",
    "update A",
    "in C",
    "out C",
    "out C",
  ]);
});

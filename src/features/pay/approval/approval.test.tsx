import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { renderNavigation } from "@/testing/renderNavigation";
import { clearVerificationToken, loadVerificationToken } from "./verificationToken";

const taken = { payAuthenticationRespond: { userErrors: [] } };
const request = {
  token: "t",
  expiresAt: "2030-01-01",
  analyticsTraceId: "trace",
  orderPayload: { rezeName: "Boots", purchaseAmount: "$94.00" },
};

afterEach(() => jest.useRealTimers());

async function open(answer: unknown) {
  await clearVerificationToken();
  const { navigation } = await renderNavigation(undefined, { network: { PayAuthenticationRespond: answer } });
  // Another screen below, which a second way back would close.
  await act(async () => navigation.navigate("Modals", { screen: "PaySettings" }));
  await act(async () => navigation.navigate("AuthenticatePay", request));
  await screen.findByText("$94.00");
  return { navigation, shown: () => focusedRoutes(navigation.getState()).map(({ name }) => name)[0] };
}

test("a purchase is answered once, and again only when the answer didn't arrive", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const respond = jest.fn().mockRejectedValueOnce(new TypeError("offline")).mockReturnValue(taken);
  const { shown } = await open(respond);
  await fireEvent.press(screen.getByText("Yes, approve"));
  await waitFor(() => expect(screen.getByRole("button", { name: "No, it isn’t mine" })).toBeEnabled());
  expect(shown()).toBe("AuthenticatePay");

  const { onClick } = screen.getByRole("button", { name: "Yes, approve" }).props;
  await act(async () => [onClick({}), onClick({})]);
  await waitFor(() => expect(shown()).toBe("Modals"));
  expect(respond).toHaveBeenCalledTimes(2);
  expect(respond).toHaveBeenLastCalledWith({ token: "t", status: "confirm", analyticsTraceId: "trace" });
  expect(await loadVerificationToken()).toEqual({ token: "t", expiresAt: "2030-01-01" });
  await clearVerificationToken();
  expect(await loadVerificationToken()).toEqual({ token: null, expiresAt: null });
});

test("who doesn't want to answer can leave", async () => {
  const { shown } = await open(taken);
  await fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(shown()).toBe("Modals");
  expect(await loadVerificationToken()).toEqual({ token: null, expiresAt: null });
});

test("after ten minutes the question goes, and a late answer closes nothing else", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  let answer = (_: unknown): void => undefined;
  const { shown } = await open(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  await fireEvent.press(screen.getByText("No, it isn’t mine"));
  await act(async () => jest.advanceTimersByTimeAsync(600_000));
  expect(shown()).toBe("Modals");
  await act(async () => answer(taken));
  expect(shown()).toBe("Modals");
});

test("a question that nobody answers goes from below another screen, which stays", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { navigation } = await open(taken);
  await act(async () => navigation.navigate("PayVerificationFullScreen"));
  await act(async () => jest.advanceTimersByTimeAsync(600_000));
  const left = navigation.getState().routes.map(({ name }) => name);
  expect(left).toEqual(["App", "Modals", "PayVerificationFullScreen"]);
});

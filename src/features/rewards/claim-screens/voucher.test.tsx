import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { TovoCashCollectScreen } from "./TovoCashCollectScreen";

const voucher = <TovoCashCollectScreen route={{ params: { voucherCode: "TOVO5" } }} />;
function KnownUser() {
  useSignedInUser("BasicAccount");
  return voucher;
}
function Guest() {
  useSignedInUser();
  return voucher;
}

const claim = (status: string | null, code?: string) => ({
  tovoCashVoucherClaim: {
    rewardVoucher: status && { status },
    userErrors: code ? [{ field: null, message: "No", code }] : [],
  },
});

test.each([
  ["an expired voucher", claim(null, "EXPIRED_STATUS_ERROR"), "This voucher has expired"],
  ["a used one", claim("completed", "CLAIMS_EXCEEDED"), "This voucher has been used"],
  ["one that isn't completed", claim("pending"), "Your cash couldn’t be added"],
  ["a server that is down", new Error("Down"), "Your cash couldn’t be added"],
  ["a lost answer", () => Promise.reject(new TypeError("Offline")), "The connection was lost"],
])("%s says so, and can be tried again", async (_, answer, title) => {
  await renderScreen(<KnownUser />, { network: { TovoCashVoucherClaim: answer } });
  await fireEvent.press(await screen.findByRole("button", { name: "Collect your Tovo Cash" }));
  expect(await screen.findByText(title)).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId("ALERT_CANCEL"));
  expect(await screen.findByTestId("tovo-cash-collect-cta")).toHaveTextContent("Collect");
});

test("a voucher that is pressed twice is collected once, and the balance hears of it", async () => {
  const told = jest.fn();
  const stop = observeEventBus(["tovo_cash_collected"], told);
  const { requests } = await renderScreen(<KnownUser />, {
    network: { TovoCashVoucherClaim: claim("completed") },
  });
  const button = await screen.findByTestId("tovo-cash-collect-cta");
  await fireEvent.press(button);
  await fireEvent.press(button);
  await waitFor(() => expect(button).toHaveTextContent("Collected"));
  await fireEvent.press(button);
  expect(requests.filter(({ name }) => name === "TovoCashVoucherClaim")).toHaveLength(1);
  expect(told).toHaveBeenCalledTimes(1);
  stop();
});

test("a guest signs in first, since their cash would stay behind", async () => {
  await renderScreen(<Guest />);
  expect(await screen.findByRole("button", { name: "Sign in" })).toBeOnTheScreen();
  expect(screen.queryByTestId("tovo-cash-collect-cta")).toBeNull();
});

import { act, fireEvent, screen } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { FloatingToasts } from "@/navigation/toasts/FloatingToasts";
import { useAppState } from "@/navigation/underCart/appState";
import { share } from "@/platform/share/index.web";
import { type ToastRequest, useToast } from "@/shared/components/toast/useToast";
import { renderApp } from "@/testing/renderApp";
import { ToastContainer } from "./ToastContainer";

const toastSlot = sharedSlot("toastDescription", null);
const snackBarSlot = sharedSlot("snackBarDescription", undefined);

let toast: ReturnType<typeof useToast>;
let openCart: () => void;
function Screen({ onShowingToast }: { onShowingToast?: (isShowing: boolean) => void }) {
  toast = useToast();
  openCart = useAppState().openUnderCart;
  return (
    <>
      <ToastContainer />
      <FloatingToasts onShowingToast={onShowingToast} />
    </>
  );
}
const show = (request: ToastRequest) => act(async () => toast.showInfo(request));
const wait = (millis: number) => act(async () => jest.advanceTimersByTime(millis));

beforeEach(() => {
  jest.useFakeTimers();
  toastSlot.value = null;
});
afterEach(() => jest.useRealTimers());

test("a toast goes by itself, is hidden or replaced, and says so to whoever waits for it", async () => {
  await renderApp(<Screen />);
  const onToastHidden = jest.fn();

  await show({ text: "Saved", onToastHidden });
  screen.getByText("Saved");
  await wait(3000);
  expect([screen.queryByText("Saved"), toastSlot.value]).toEqual([null, null]);
  expect(onToastHidden).toHaveBeenCalledTimes(1);

  await show({ text: "Offline", duration: "persist", onToastHidden });
  await wait(60_000);
  screen.getByText("Offline");
  await show({ text: "Online", onToastHidden });
  expect([screen.queryByText("Offline"), onToastHidden.mock.calls.length]).toEqual([null, 2]);

  await act(async () => toast.hideToast());
  await wait(1000);
  expect([screen.queryByText("Online"), onToastHidden.mock.calls.length]).toEqual([null, 3]);
});

test("whoever shares in a browser that can't is told that the link was copied", async () => {
  await renderApp(<Screen />);
  await act(async () => void (await share({ url: "https://tovo.example/mini/quiz" })));
  screen.getByText("Link copied");
});

test("hiding what is not there leaves room for snack bars", async () => {
  await renderApp(<Screen />);
  await act(async () => toast.hideToast());
  expect(toastSlot.value).toBeNull();
});

test("a toast with a button goes when that is pressed, unless it asks for another toast", async () => {
  await renderApp(<Screen />);
  const onCta = jest.fn();
  await act(async () =>
    toast.showCta({ text: "No connection", duration: "persist", ctaText: "Retry", onCta }),
  );
  await fireEvent.press(screen.getByText("Retry"));
  await wait(1000);
  expect([onCta.mock.calls.length, screen.queryByText("No connection")]).toEqual([1, null]);

  onCta.mockImplementation(() => toast.showError("Still offline"));
  await act(async () =>
    toast.showCta({ text: "No connection", duration: "persist", ctaText: "Retry", onCta }),
  );
  await fireEvent.press(screen.getByText("Retry"));
  await wait(100);
  screen.getByText("Still offline");
});

test("a snack bar waits for the toast to go", async () => {
  const onShowingToast = jest.fn();
  await renderApp(<Screen onShowingToast={onShowingToast} />);
  await act(async () => {
    snackBarSlot.value = { title: "Added to your list" };
  });
  screen.getByText("Added to your list");
  await show("Saved");
  expect(screen.queryByText("Added to your list")).toBeNull();
  await wait(3000);
  screen.getByText("Added to your list");
  expect(onShowingToast.mock.calls).toEqual([[false], [true]]);
});

test("the cart opens without the snack bar of the page that it follows, and can show its own", async () => {
  await renderApp(<Screen />);
  await act(async () => {
    snackBarSlot.value = { title: "1 item in your cart" };
  });
  screen.getByText("1 item in your cart");
  await act(async () => openCart());
  expect(screen.queryByText("1 item in your cart")).toBeNull();
  await act(async () => {
    snackBarSlot.value = { title: "Saved to Summer" };
  });
  screen.getByText("Saved to Summer");
});

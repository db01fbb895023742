import { act, fireEvent, renderHook, screen, waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { DropEnterButton } from "./DropEnterButton";
import { DropRegistration } from "./DropRegistration";
import { useDropConsent } from "./useDropConsent";
import { useDropInvitation } from "./useDropInvitation";
import { useFetchExponentially } from "./useFetchExponentially";

const drop = (result: string, marketingConsentRequirement: string | null = null, minute = 0) =>
  ({
    __typename: "ProductDrop",
    id: "d7",
    serverTime: `2026-05-05T12:0${minute}:00Z`,
    challenges: [
      {
        __typename: "ProductDropsRegistrationChallengeType",
        registrationEvaluation: {
          __typename: `ProductDropsRegistrationChallenge${result}`,
          met: result === "Registered",
          marketingConsentRequirement,
          registrationWindow: null,
        },
      },
    ],
  }) as unknown as ProductDropFragment;

function Entrance({ productDrop }: { productDrop: ProductDropFragment }) {
  const consent = useDropConsent(productDrop);
  return <DropEnterButton {...consent} productDrop={productDrop} rezeName="Skipstone" />;
}

test("a store's mails are the buyer's choice, whatever news the drop has", async () => {
  const { rerender } = await renderApp(<Entrance productDrop={drop("NotRegistered", "NOT_REQUIRED")} />);
  const isOn = () => screen.getByLabelText("Skipstone may send me news and offers.").props.value;
  expect(isOn()).toBe(true);
  await fireEvent(screen.getByLabelText("Skipstone may send me news and offers."), "valueChange", false);
  expect(isOn()).toBe(false);
  // Signing in makes the page anew.
  await rerender(<Entrance key="anew" productDrop={drop("NotRegistered", "NOT_REQUIRED", 1)} />);
  expect(isOn()).toBe(false);
  await rerender(<Entrance productDrop={drop("NotRegistered")} />);
  expect(screen.queryByTestId("DROPS_ENTER_BUTTON_CONSENT")).toBeNull();
});

test("who was invited by a link still is when they come back by another way, to that drop alone", async () => {
  const visit = async (id: string, token?: string) => {
    const { result, unmount } = await renderHook(() => useDropInvitation(id, token));
    await unmount();
    return result.current;
  };
  expect([await visit("d7", "letter"), await visit("d7"), await visit("d8")]).toEqual([
    "letter",
    "letter",
    undefined,
  ]);
});

const register = async (
  productDrop: ProductDropFragment,
  answer: Answers[string],
  refetched: (ProductDropFragment | Error)[] = [],
  onServer = productDrop,
) => {
  const onResetFlow = jest.fn();
  const refetchDrop = async () => {
    const next = refetched.shift();
    if (next instanceof Error) throw next;
    return next;
  };
  const { requests } = await renderApp(
    <>
      <DropRegistration
        productDrop={productDrop}
        rezeName="Skipstone"
        consent={false}
        onChangeConsent={jest.fn()}
        refetchDrop={refetchDrop}
        onResetFlow={onResetFlow}
      />
      <ToastContainer />
    </>,
    { network: { ProductDropRegister: answer, ProductDropQuery: { productDrop: onServer } } },
  );
  return {
    onResetFlow,
    refetched,
    sent: () => requests.filter(({ name }) => name === "ProductDropRegister"),
  };
};
const accepted = { productDropRegister: { __typename: "ProductDropRegisterPayload", userErrors: [] } };

test("the card waits until the store has decided, also when it doesn't hear every answer", async () => {
  const answers = [drop("InProgress"), new Error("Overrun"), drop("Registered")];
  const { onResetFlow, refetched, sent } = await register(drop("NotRegistered"), accepted, answers);
  screen.getByTestId("DROP_REGISTRATION_INFO_CHECKING");
  await waitFor(() => expect(onResetFlow).toHaveBeenCalledTimes(1));
  expect(refetched).toEqual([]);
  expect(sent().map((request) => request.sent.marketingConsentState)).toEqual(["OPTED_OUT"]);
});

test("a decision that took its time is asked for when the buyer comes back to the app", async () => {
  const { onResetFlow, sent } = await register(drop("InProgress"), accepted);
  screen.getByTestId("DROP_REGISTRATION_INFO_PENDING");
  await act(async () => {
    const listeners = jest.mocked(AppState.addEventListener).mock.calls;
    for (const state of ["background", "active"] as const) {
      for (const [event, listener] of listeners) if (event === "change") listener(state);
    }
  });
  expect([onResetFlow.mock.calls.length, sent().length]).toEqual([1, 0]);
});

test("a buyer who couldn't register hears why, and tries again only by themselves", async () => {
  const refusal = { __typename: "UserError", code: "USER_NOT_VERIFIED", message: "No" };
  const refused = { productDropRegister: { ...accepted.productDropRegister, userErrors: [refusal] } };
  const answers = [new Error("Overrun"), refused];
  const { onResetFlow, sent } = await register(drop("NotRegistered"), () => answers.shift());
  await screen.findByText("We couldn’t register you. Please try again.");
  expect([sent().length, onResetFlow.mock.calls.length]).toEqual([1, 0]);
  await fireEvent.press(screen.getByTestId("DROP_ENTER_BUTTON"));
  await screen.findByText("Confirm your email address first, and then register.");
  expect([sent().length, onResetFlow.mock.calls.length]).toEqual([2, 1]);
});

test("a registration whose answer was lost counts", async () => {
  const lost = () => {
    throw new TypeError("Network request failed");
  };
  const { onResetFlow, sent } = await register(drop("NotRegistered"), lost, [], drop("Registered"));
  await waitFor(() => expect(onResetFlow).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(1);
  expect(screen.queryByText("We couldn’t register you. Please try again.")).toBeNull();
});

test("nobody is registered by a look at a drop whose times can't be read", async () => {
  const unreadable = drop("NotRegistered");
  const [challenge] = unreadable.challenges as unknown as { registrationEvaluation: object }[];
  Object.assign(challenge?.registrationEvaluation ?? {}, { registrationWindow: { start: "soon" } });
  const { sent } = await register(unreadable, accepted);
  screen.getByTestId("DROP_ENTER_BUTTON");
  expect(sent()).toEqual([]);
});

test("questions come ever more slowly, and end with the page", async () => {
  jest.useFakeTimers();
  const { result, unmount } = await renderHook(useFetchExponentially);
  const ask = async (options: object) => {
    const fetch = jest.fn(async () => false);
    const times: number[] = [];
    const start = Date.now();
    void result.current.fetchExponentially({
      ...options,
      fetch: () => {
        times.push(Date.now() - start);
        return fetch();
      },
    });
    return times;
  };
  const all = await ask({});
  const one = await ask({ count: 0 });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([all, one]).toEqual([[0, 8, 72, 4168], [0]]);

  const ended = await ask({});
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).toHaveLength(3);
  jest.useRealTimers();
});

import { act } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { clipboard } from "@/platform/clipboard";
import { renderApp } from "@/testing/renderApp";
import type { StepComponentProps } from "../flow/step";
import { ClipboardStep } from "./ClipboardStep";

let copied: string | Error = "";
Object.assign(clipboard, {
  hasText: async () => copied !== "",
  async getText() {
    if (copied instanceof Error) throw copied;
    return copied;
  },
  setText: async (text: string) => {
    copied = text;
  },
});
const linked = sharedSlot("shortBuyerToken", undefined);
const TOKEN = `AS-${"x".repeat(18)}`;
const brought = { userId: "7", order: { id: "55", reze: null, lineItems: null }, userErrors: [] };
const refused = { userId: null, order: null, userErrors: [{ message: "Taken", field: null }] };

afterEach(() => jest.useRealTimers());

test.each([
  ["nothing was copied", "", undefined, brought, ["SKIPPED", false, 0]],
  ["something else was copied", "A-list", undefined, brought, ["SKIPPED", false, 1]],
  ["the app may not look", new Error("No"), undefined, brought, ["SKIPPED", false, 1]],
  ["a code was copied", TOKEN, undefined, brought, [undefined, true, 1]],
  ["a link came with a code", "", TOKEN, brought, [undefined, true, 1]],
  ["the server refuses the code", TOKEN, undefined, refused, ["FAILURE", false, 1]],
  ["the server doesn't answer", TOKEN, undefined, new Promise(() => undefined), ["SKIPPED", false, 1]],
])("the user goes on by themselves when %s", async (_case, text, link, answer, outcome) => {
  jest.useFakeTimers();
  copied = text;
  linked.value = link;
  const onCompleteStep = jest.fn();
  const navigateTo = jest.fn();
  const nothing = () => undefined;
  const props: StepComponentProps = {
    onCompleteStep,
    navigateTo,
    onStepReady: nothing,
    setButtonsDisabled: nothing,
    buttonsDisabled: false,
    remainingStepsCount: 0,
  };
  await renderApp(<ClipboardStep {...props} />, {
    network: {
      OrderByToken: answer instanceof Promise ? answer : { corvaneBuyerTokenProcessor: answer },
      UserSetAttribution: { userSetAttribution: { userErrors: [] } },
    },
  });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  const { result, ospOrderPresent } = onCompleteStep.mock.calls[0]?.[0] ?? {};
  expect([result, ospOrderPresent, navigateTo.mock.calls.length]).toEqual(outcome);
  expect(linked.value).toBeUndefined();
});

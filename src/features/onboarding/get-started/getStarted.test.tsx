import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { decide } from "@/platform/notifications/index.web";
import { renderApp } from "@/testing/renderApp";
import { setHasWebSignInBeenSkipped } from "../flow/smartOnboardingState";
import { useStepProps } from "../flow/useStepProps";
import { type GetStartedBrandUpliftProps, GetStartedBrandUpliftStep } from "./GetStartedBrandUpliftStep";
import { SpinningItems } from "./SpinningItems";

function Buttons() {
  const { isSkippable, onSkip, onGetStarted } = useStepProps<GetStartedBrandUpliftProps>();
  return (
    <>
      {isSkippable && <Text onPress={onSkip}>Not now</Text>}
      <Text onPress={onGetStarted}>Get started</Text>
    </>
  );
}

async function welcome({ buttonsDisabled = false } = {}) {
  const onCompleteStep = jest.fn();
  const onStepReady = jest.fn();
  const nothing = () => undefined;
  const { requests } = await renderApp(
    <>
      <GetStartedBrandUpliftStep
        onCompleteStep={onCompleteStep}
        onStepReady={onStepReady}
        navigateTo={nothing}
        setButtonsDisabled={nothing}
        buttonsDisabled={buttonsDisabled}
        remainingStepsCount={0}
      />
      <Buttons />
    </>,
    { network: { DeviceRegister: { deviceRegister: { userErrors: [] } } } },
  );
  await waitFor(() => expect(onStepReady).toHaveBeenCalled());
  const registrations = () => requests.filter(({ name }) => name === "DeviceRegister").length;
  return { onCompleteStep, registrations };
}

beforeEach(() => {
  setHasWebSignInBeenSkipped(false);
  decide("undetermined");
});

test.each([
  ["authorized", 1],
  ["undetermined", 0],
  ["rejected", 0],
] as const)(
  "the phone of who starts with notifications %s is registered %i times",
  async (permission, times) => {
    decide(permission);
    const { onCompleteStep, registrations } = await welcome();
    expect(screen.queryByText("Not now")).toBeNull();
    await fireEvent.press(screen.getByText("Get started"));
    await waitFor(() => expect(onCompleteStep).toHaveBeenCalledTimes(1));
    expect(registrations()).toBe(times);
  },
);

test("who has closed the wallet's sign-in before can skip, once", async () => {
  setHasWebSignInBeenSkipped(true);
  const { onCompleteStep } = await welcome();
  await fireEvent.press(screen.getByText("Not now"));
  expect(onCompleteStep.mock.calls).toEqual([[expect.objectContaining({ reason: "USER_SKIPPED" })]]);
  await screen.unmount();

  const locked = await welcome({ buttonsDisabled: true });
  await fireEvent.press(screen.getByText("Not now"));
  await fireEvent.press(screen.getByText("Get started"));
  expect(locked.onCompleteStep).not.toHaveBeenCalled();
});

test("the pictures tell that they have come to rest, if they moved", async () => {
  const onStopped = jest.fn();
  const items = (isPlaying: boolean) => (
    <SpinningItems isPlaying={isPlaying} onAnimationStopEnd={onStopped} />
  );
  const { rerender } = await renderApp(items(false));
  await rerender(items(true));
  expect(onStopped).not.toHaveBeenCalled();
  await rerender(items(false));
  await waitFor(() => expect(onStopped).toHaveBeenCalledTimes(1));
});

import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Alert, Text } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { decide } from "@/platform/notifications/index.web";
import { renderApp } from "@/testing/renderApp";
import type { StepComponentProps } from "../flow/step";
import { useStepProps } from "../flow/useStepProps";
import { EnablePushBrandUpliftStep, type EnablePushProps, EnablePushWithOrderStep } from "./EnablePushStep";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
const alert = jest.spyOn(Alert, "alert");

/** Stands for the steps' screens. */
function Buttons() {
  const { onEnable, onSkip } = useStepProps<EnablePushProps>();
  return (
    <>
      <Text onPress={onEnable}>Turn on</Text>
      <Text onPress={onSkip}>Not now</Text>
    </>
  );
}

async function run(Step: ComponentType<StepComponentProps>) {
  const onCompleteStep = jest.fn();
  const navigateTo = jest.fn();
  const setButtonsDisabled = jest.fn();
  const nothing = () => undefined;
  const { requests } = await renderApp(
    <>
      <Step
        onCompleteStep={onCompleteStep}
        onStepReady={nothing}
        navigateTo={navigateTo}
        setButtonsDisabled={setButtonsDisabled}
        buttonsDisabled={false}
        remainingStepsCount={0}
      />
      <Buttons />
    </>,
    {
      network: {
        DeviceRegister: { deviceRegister: { userErrors: [] } },
        UserWithLastOrder: { currentUser: null, filteredOrders: null, filteredTrackers: null },
      },
    },
  );
  const outcome = async () => {
    await waitFor(() => expect(onCompleteStep).toHaveBeenCalled());
    const { reason, result, pushNotificationsEnabled } = onCompleteStep.mock.calls[0][0];
    return [reason, result, pushNotificationsEnabled];
  };
  return { requests, navigateTo, setButtonsDisabled, outcome };
}

test.each([
  ["has allowed it", "authorized", true],
  ["has forbidden it", "rejected", false],
  ["has no notifications", undefined, false],
] as const)("who %s isn't asked, and goes on", async (_case, permission, isEnabled) => {
  decide(permission);
  const { navigateTo, outcome } = await run(EnablePushBrandUpliftStep);
  expect(await outcome()).toEqual(["NOT_SUPPORTED", "SKIPPED", isEnabled]);
  expect(navigateTo).not.toHaveBeenCalled();
});

test("who allows notifications gets them on this phone", async () => {
  decide("undetermined");
  const { requests, navigateTo, outcome } = await run(EnablePushBrandUpliftStep);
  await waitFor(() => expect(navigateTo).toHaveBeenCalled());
  await fireEvent.press(screen.getByText("Turn on"));
  expect(await outcome()).toEqual([undefined, undefined, true]);
  const registered = requests.filter(({ name }) => name === "DeviceRegister");
  expect(registered.map(({ sent }) => sent.pushPermissionGranted)).toEqual([true]);
});

test.each([
  ["can change their mind", 0, [undefined, undefined, true], "alert_enable_push", []],
  [
    "goes on without",
    1,
    ["USER_SKIPPED", "SKIPPED", undefined],
    "alert_skip_enable_push",
    [["skip", "skip"]],
  ],
])("who wants none %s", async (_case, button, expected, interactionType, choices) => {
  decide("undetermined");
  reported.mockClear();
  alert.mockImplementation((_title, _message, buttons) => buttons?.[button]?.onPress?.());
  const { navigateTo, setButtonsDisabled, outcome } = await run(EnablePushWithOrderStep);
  await waitFor(() => expect(navigateTo).toHaveBeenCalled());
  await fireEvent.press(screen.getByText("Not now"));
  expect(await outcome()).toEqual(expected);
  expect(setButtonsDisabled).toHaveBeenLastCalledWith(true);
  const events = reported.mock.calls.map(([event]) => event);
  expect(events).toContainEqual(expect.objectContaining({ interactionType, actionIntention: "confirm" }));
  expect(
    events.flatMap((event) =>
      event.type === "push_notification_status_change" ? [[event.newChoice, event.previousChoice]] : [],
    ),
  ).toEqual(choices);
});

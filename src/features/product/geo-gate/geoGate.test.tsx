import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { getCurrentPositionAsync, getForegroundPermissionsAsync } from "expo-location";
import { Linking } from "react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import type { ProductDropFragment } from "@/features/product/drops/productDrop.generated";
import { renderApp } from "@/testing/renderApp";
import { DropGeoGate } from "./DropGeoGate";

const drop = (gate: string, period = "WithinPeriod") =>
  ({
    challenges: [
      {
        __typename: "ProductDropsGeoGateChallengeType",
        geoGateEvaluation: { __typename: `ProductDropsGeoGateChallenge${gate}` },
      },
      {
        __typename: "ProductDropsAvailablePeriodChallengeType",
        periodEvaluation: { __typename: `ProductDropsAvailablePeriodChallenge${period}` },
      },
    ],
  }) as unknown as ProductDropFragment;

const allow = (granted: boolean) =>
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted, canAskAgain: false } as never);

async function check(refetchDrop: () => Promise<ProductDropFragment | undefined>) {
  const steps = { onPassChallenge: jest.fn(), onDismiss: jest.fn() };
  await renderApp(
    <>
      <DropGeoGate
        {...steps}
        displayCustomizations={{ notInZoneTitle: "Come to the harbour" } as never}
        refetchDrop={refetchDrop}
      />
      <ToastContainer />
    </>,
  );
  await fireEvent.press(screen.getByText("Check my location"));
  return steps;
}

beforeEach(() => {
  allow(true);
  jest.mocked(getCurrentPositionAsync).mockResolvedValue({ coords: {}, timestamp: 1 } as never);
});

test("who is at the place gets in, and who is on the way can try again", async () => {
  const answers = [drop("NotPermitted"), drop("Permitted")];
  const { onPassChallenge, onDismiss } = await check(async () => answers.shift());
  await screen.findByText("Come to the harbour");
  expect(onPassChallenge).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText("Try again"));
  await waitFor(() => expect(onDismiss).toHaveBeenCalled());
  expect(onPassChallenge).toHaveBeenCalledWith("geoGate");
});

test("a drop that has ended meanwhile says so", async () => {
  await check(async () => drop("NotPermitted", "OutsidePeriod"));
  await screen.findByText("Nothing to buy right now");
});

test("who has forbidden it can allow it in the settings, and check again", async () => {
  allow(false);
  const openSettings = jest.spyOn(Linking, "openSettings").mockResolvedValue();
  const refetchDrop = jest.fn();
  await check(refetchDrop);
  await fireEvent.press(await screen.findByText("Open settings"));
  expect([openSettings.mock.calls.length, refetchDrop.mock.calls.length]).toEqual([1, 0]);
  screen.getByText("Check my location");
});

test.each([
  ["the phone", "We couldn’t find out where you are. Please try again."],
  ["the server", "Something went wrong. Please try again."],
])("a failure of %s is told, and the buyer can check again", async (failing, message) => {
  if (failing === "the phone") jest.mocked(getCurrentPositionAsync).mockRejectedValue(new Error("No signal"));
  await check(() => Promise.reject(new Error("Overrun")));
  await screen.findByText(message);
  screen.getByText("Check my location");
});

import { act } from "@testing-library/react-native";
import { Experiment } from "@/core/flags/ids";
import { renderApp } from "@/testing/renderApp";
import { useExperimentExposure } from "./useExperimentExposure";

const { TrackingTab, PasskeySheet } = Experiment;

let sync: ReturnType<typeof useExperimentExposure>;
function Screen() {
  sync = useExperimentExposure();
  return null;
}

test("an exposure is reported once, and again after a failure", async () => {
  let isDown = false;
  const { requests } = await renderApp(<Screen />, {
    network: {
      ExperimentExposureEventFire: () =>
        isDown ? new Error("down") : { experimentExposureEventFire: { userErrors: [] } },
    },
  });
  const expose = (...ids: Experiment[]) => act(async () => sync(ids));

  await expose(TrackingTab);
  await expose(TrackingTab);
  isDown = true;
  await expose(TrackingTab, PasskeySheet);
  isDown = false;
  await expose(TrackingTab, PasskeySheet);
  expect(requests.map(({ sent }) => sent.experiments)).toEqual([
    [TrackingTab],
    [PasskeySheet],
    [TrackingTab, PasskeySheet],
  ]);
});

import { act, renderHook } from "@testing-library/react-native";
import { EMPTY_ENABLED_FLAGS, flagState, serverFlags } from "./flagState";
import { Experiment, FeatureFlag, Variant } from "./ids";
import { clearFeatureFlagClientOverrides, readOverrides, setFeatureFlagOverride } from "./overrides";
import { useExperimentAssignment } from "./useExperimentAssignment";
import { FeatureFlagsUninitializedError, useFeatureFlag } from "./useFeatureFlag";

beforeEach(async () => {
  await readOverrides();
  clearFeatureFlagClientOverrides();
  serverFlags.value = undefined;
});

test("overrides win over the server and travel back to it in their own order", () => {
  serverFlags.value = {
    features: [FeatureFlag.GuestOffers, FeatureFlag.DarkMode],
    experiments: [`${Experiment.TrackingTab}=${Variant.TreatmentA}`, "e_other=v_1"],
    sessionConsistentFeatures: "as sent",
  };
  setFeatureFlagOverride(FeatureFlag.GuestOffers, false);
  setFeatureFlagOverride(FeatureFlag.NativeAgent, true);
  setFeatureFlagOverride(Experiment.TrackingTab, Variant.Control);
  setFeatureFlagOverride(Experiment.DynamicHeights, Variant.Treatment);

  expect(flagState.value).toEqual({
    features: [FeatureFlag.DarkMode, FeatureFlag.NativeAgent],
    experiments: [
      `${Experiment.TrackingTab}=${Variant.Control}`,
      "e_other=v_1",
      `${Experiment.DynamicHeights}=${Variant.Treatment}`,
    ],
    sessionConsistentFeatures: "as sent",
    overriddenFeatures: [
      `${FeatureFlag.GuestOffers}=f`,
      `${FeatureFlag.NativeAgent}=t`,
      `${Experiment.TrackingTab}=${Variant.Control}`,
      `${Experiment.DynamicHeights}=${Variant.Treatment}`,
    ].join(","),
    clientDrivenFlagsEnabled: true,
  });
});

test("a screen follows its flag from unknown to known", async () => {
  const flag = await renderHook(() => useFeatureFlag(FeatureFlag.DarkMode, { valueIfUninitialized: false }));
  const variant = await renderHook(() => useExperimentAssignment(Experiment.TrackingTab, Variant.Control));
  expect([flag.result.current, variant.result.current]).toEqual([false, Variant.Control]);

  await act(async () => {
    serverFlags.value = {
      ...EMPTY_ENABLED_FLAGS,
      features: [FeatureFlag.DarkMode],
      experiments: [`${Experiment.TrackingTab}=v_new`],
    };
  });
  expect([flag.result.current, variant.result.current]).toEqual([true, "v_new"]);
});

test("a flag that is read too early is a mistake of the caller, unless it says what to do", async () => {
  const silence = jest.spyOn(console, "error").mockImplementation();
  await expect(renderHook(() => useFeatureFlag(FeatureFlag.DarkMode))).rejects.toThrow(
    FeatureFlagsUninitializedError,
  );
  silence.mockRestore();
});

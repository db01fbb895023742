import { useEffect } from "react";
import { StoreScreen } from "@/features/store/classic/StoreScreen";
import { DynamicStoreScreen } from "@/features/store/dynamic/DynamicStoreScreen";
import { useDynamicStoreV1Experiment } from "./useDynamicStoreV1Experiment";

/** A merchant's home in the app, in the form that this user gets. */
export function StoreScreenWrapper() {
  const { enabled, syncExperimentExposureCondensed, syncExperimentExposureNoForYou } =
    useDynamicStoreV1Experiment();
  useEffect(() => {
    syncExperimentExposureCondensed();
    syncExperimentExposureNoForYou();
  }, [syncExperimentExposureCondensed, syncExperimentExposureNoForYou]);
  return enabled ? <DynamicStoreScreen /> : <StoreScreen />;
}

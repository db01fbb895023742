import { useState } from "react";
import type { FlagRowProps } from "./FlagRow";
import type { OverrideValue } from "./SettingsView";

/** For a change that can take a while: the row is busy until it holds. */
export function useBusyChange(onChangeOverrideValue: FlagRowProps["onChangeOverrideValue"]) {
  const [isBusy, setBusy] = useState(false);
  const change = (value: OverrideValue) => {
    setBusy(true);
    // The spinner is drawn first.
    setTimeout(() => onChangeOverrideValue(value, () => setBusy(false)), 1);
  };
  return { isBusy, change };
}

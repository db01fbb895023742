import { useState } from "react";
import { getErrorRate, setConditionerErrorRate } from "@/network/links/conditionerLink";
import { StaffScreen } from "../staff/StaffScreen";
import { NetworkConditionerView } from "./NetworkConditionerView";

/** Lets requests fail, to see what the app makes of it. They go on failing after the screen has closed. */
export function NetworkConditionerScreen() {
  const [rate, setRate] = useState(getErrorRate);
  const change = (next: number) => {
    setConditionerErrorRate(next);
    setRate(next);
  };
  return (
    <StaffScreen scrolls title="Network conditioner">
      <NetworkConditionerView
        networkConditionerRate={rate}
        onNetworkConditionerToggle={() => change(rate > 0 ? 0 : 0.5)}
        onNetworkConditionerErrorRate={change}
      />
    </StaffScreen>
  );
}

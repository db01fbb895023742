import { useEffect } from "react";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { log } from "@/observability/metrics";

export function useConnectedAccountsIntegrationNewUIEnabled() {
  const enabled = useFeatureFlag(FeatureFlag.NewConnectedAccounts, { valueIfUninitialized: false });
  useEffect(() => {
    log("Flag for connected accounts integration new UI", { enabled });
  }, [enabled]);
  return enabled;
}

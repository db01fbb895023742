import { useMemo } from "react";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { makeAttestationLink } from "@/network/attestation/attestationLink";
import { useDeviceAttestation } from "@/network/attestation/useDeviceAttestation";
import { useReportAttestation } from "@/network/attestation/useReportAttestation";
import { upgradeRequiredLink } from "@/network/links/upgradeRequiredLink";
import { buildApolloClient } from "./buildApolloClient";

/** The client of the views. A new one takes over its cache when a developer's setting changes. */
export function useBuildApolloClient() {
  const [verboseLogging] = usePersistedState("verboseLogging", { defaultValue: false });
  const { getToken } = useDeviceAttestation();
  const { reportAttestation } = useReportAttestation();
  const verboseLoggingEnabled = Boolean(verboseLogging);
  return useMemo(
    () =>
      buildApolloClient({
        upgradeRequiredLink,
        verboseLoggingEnabled,
        attestationLink: makeAttestationLink({ getToken, reportAttestation }),
      }),
    [verboseLoggingEnabled, getToken, reportAttestation],
  );
}

import { safeFireAndForget } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { getAndroidProvider, getIosProvider } from "./providers";

interface AttestationReport {
  operationName: string;
  deviceAttestationError?: string;
  deviceAttestationToken?: string;
}

const reportAttestation = (report: AttestationReport) =>
  safeFireAndForget(async () => {
    const deviceAttestationProvider = (await getIosProvider()) ?? (await getAndroidProvider());
    if (!deviceAttestationProvider) return;
    produceEventBusEvent("analytics_event", {
      type: "device_attestation_challenge",
      ...report,
      deviceAttestationProvider,
      deviceTimestamp: Date.now(),
    });
  });

export const useReportAttestation = () => ({ reportAttestation });

export interface AttestationReport {
  operationName: string;
  deviceAttestationError?: string;
  deviceAttestationToken?: string;
}

// TODO(device attestation)
const reportAttestation = (_report: AttestationReport) => undefined;

export const useReportAttestation = () => ({ reportAttestation });

import { ApolloLink } from "@apollo/client";
import type { useDeviceAttestation } from "./useDeviceAttestation";
import type { useReportAttestation } from "./useReportAttestation";

type Attestation = ReturnType<typeof useDeviceAttestation> & ReturnType<typeof useReportAttestation>;

/** Proves to the server that a request comes from the app itself. */
// TODO(device attestation)
export const makeAttestationLink = (_attestation: Attestation) =>
  new ApolloLink((operation, forward) => forward(operation));

import { ApolloLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { CheckoutWithCartCreateUserErrorErrorCode } from "@app/schema";
import { withHeaders } from "@/network/links/headersLink";
import type { useDeviceAttestation } from "./useDeviceAttestation";
import type { useReportAttestation } from "./useReportAttestation";

/** The code of a checkout that the server refused because of its token. */
export const ERROR_DEVICE_ATTESTATION_INVALID =
  CheckoutWithCartCreateUserErrorErrorCode.DEVICE_ATTESTATION_TOKEN_INVALID;

/** What only the genuine app may ask for. */
const ATTESTED_FIELDS = ["checkoutWithCartCreate", "checkoutWithLineItemsCreate"];

type Attestation = ReturnType<typeof useDeviceAttestation> & ReturnType<typeof useReportAttestation>;

/** Proves to the server that a request comes from the app itself. Without a proof the server decides. */
export function makeAttestationLink({ getToken, reportAttestation }: Attestation) {
  const withToken = new SetContextLink(async ({ headers }, { operationName = "" }) => {
    const { token, error } = await getToken();
    reportAttestation({ operationName, deviceAttestationToken: token, deviceAttestationError: error });
    return { headers: withHeaders(headers, { "X-Device-Attestation": token }) };
  });
  return ApolloLink.split(needsAttestation, withToken);
}

const needsAttestation = ({ query }: ApolloLink.Operation) =>
  query.definitions.some(
    (definition) =>
      definition.kind === "OperationDefinition" &&
      definition.selectionSet.selections.some(
        (field) => field.kind === "Field" && ATTESTED_FIELDS.includes(field.name.value),
      ),
  );

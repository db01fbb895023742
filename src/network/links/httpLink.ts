import { ApolloLink } from "@apollo/client";
import { SetContextLink } from "@apollo/client/link/context";
import { HttpLink } from "@apollo/client/link/http";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { getApiIdHeaders } from "./apiIdHeaders";
import { withHeaders } from "./headersLink";
import { getFormattedBeaconsHeader, getFormattedLocationHeader } from "./placeHeaders";
import { getPreviewHeader } from "./previewHeader";

const requestHeadersLink = new SetContextLink(async ({ headers }, { operationName }) => {
  // After a sign-in this asks who came, and where the former user was is none of their business.
  const tellsPlace = operationName !== "CurrentUser";
  const [app, place, beacons, preview] = await Promise.all([
    getApiIdHeaders(),
    tellsPlace ? getFormattedLocationHeader() : undefined,
    tellsPlace ? getFormattedBeaconsHeader() : undefined,
    getPreviewHeader(),
  ]);
  return {
    headers: withHeaders(headers, {
      ...app,
      "X-Location": place?.location,
      "X-Location-Mocked": place?.mocked,
      "X-Beacons": beacons,
      "X-Preview": preview,
    }),
  };
});

export const httpLink = ApolloLink.from([
  requestHeadersLink,
  new HttpLink({ uri: NETWORK_CONSTANTS.TOVO_SERVER.GRAPHQL }),
]);

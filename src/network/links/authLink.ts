import { SetContextLink } from "@apollo/client/link/context";
import { authorization } from "@/network/tokens/authorization";
import { withHeaders } from "./headersLink";

export const authLink = new SetContextLink(async ({ headers, withoutAccessToken }) => {
  const { Authorization: _earlier, ...others } = headers ?? {};
  return {
    headers: withHeaders(others, { Authorization: withoutAccessToken ? undefined : await authorization() }),
  };
});

import { SetContextLink } from "@apollo/client/link/context";
import { authStorage } from "@/network/tokens/authStorage";
import { bearer } from "@/network/tokens/retryOperationAfterTokenRefresh";
import { withHeaders } from "./headersLink";

export const authLink = new SetContextLink(async ({ headers }) => {
  const { Authorization: _earlier, ...others } = headers ?? {};
  const accessToken = await authStorage.get("accessToken");
  return { headers: withHeaders(others, { Authorization: accessToken ? bearer(accessToken) : undefined }) };
});

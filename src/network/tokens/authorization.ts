import { bugsnag } from "@/core/crash/bugsnag";
import { bearer } from "@/core/lib/bearer";
import { authStorage } from "./authStorage";

/** The header by which the server knows the user. None without a token, or while the phone cannot read it. */
export async function authorization() {
  const accessToken = await authStorage.get("accessToken").catch(bugsnag.warn);
  return accessToken ? bearer(accessToken) : undefined;
}

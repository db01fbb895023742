import { bugsnag } from "@/core/crash/bugsnag";
import { authStorage } from "./authStorage";

/** The header by which the server knows the user. None without a token, or while the phone cannot read it. */
export async function authorization() {
  const accessToken = await authStorage.get("accessToken").catch(bugsnag.warn);
  // No header holds every character, and the request would fail as if offline. So the server refuses a damaged
  // token like an expired one, and it is renewed.
  return accessToken ? `Bearer ${accessToken.replace(/[^!-~]/g, "?")}` : undefined;
}

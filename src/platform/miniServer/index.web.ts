import { NETWORK_CONSTANTS } from "@/core/endpoints";
import type { MiniServer, ServedMini } from "./types";

export type * from "./types";

/** Pages without an origin store nothing. */
export const forgetMiniPages = async () => undefined;

/** A browser serves nothing. The app's server does it, which forgets the files when it stops. */
export async function serveMini({ name, policy, content }: ServedMini): Promise<MiniServer> {
  const url = `${NETWORK_CONSTANTS.TOVO_SERVER.URI}/minis/served/${encodeURIComponent(name)}/`;
  const form = new FormData();
  form.append("policy", policy);
  if ("devServerUrl" in content) form.append("devServerUrl", content.devServerUrl);
  else
    for (const [path, file] of Object.entries(content.files)) form.append(`file:${path}`, new Blob([file]));
  const { ok, status } = await fetch(url, { method: "POST", body: form });
  if (!ok) throw new Error(`The mini's files were refused with ${status}`);
  return { url, stop: () => undefined };
}

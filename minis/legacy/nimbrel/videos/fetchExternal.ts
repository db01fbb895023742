import { minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";

/** Asks the partner. Null where the answer is no JSON. */
export async function fetchExternal(path: string, method: "GET" | "POST" = "GET", body?: object) {
  const response = await minisFetch(PARTNERS.nimbrel + path, {
    method,
    headers: { Accept: "application/json", "Content-Type": "application/json" },
    body: method === "POST" ? JSON.stringify(body) : undefined,
  });
  return response.json().catch(() => null);
}

import { PARTNERS } from "@app/minis-platform/partners";
import { minisFetch } from "@app/minis-sdk";
import type { GiftPayload } from "./gift";

interface ErrorResponse {
  error: string;
}

export const isErrorResponse = (answer: object): answer is ErrorResponse => "error" in answer;

/** The gift that the user has. */
export const getCustomer = (userToken: string) => ask({ headers: { "X-Mini-Token": userToken } });

/** Gives them the one of the link. The same one twice is one. */
export const upsertCustomer = (userToken: string, payload: GiftPayload) =>
  ask({
    method: "PUT",
    headers: { "X-Mini-Token": userToken, "Content-Type": "application/json" },
    body: JSON.stringify(payload),
  });

async function ask(request: RequestInit): Promise<object | ErrorResponse> {
  try {
    const response = await minisFetch(PARTNERS.lumverra, request);
    const answer: unknown = await response.json();
    const isRecord = !!answer && typeof answer === "object" && !Array.isArray(answer);
    // A refusal says why, whatever its status.
    if (isRecord && "error" in answer && typeof answer.error === "string" && answer.error) return answer;
    if (isRecord && response.ok && !("error" in answer)) return answer;
    throw new Error(`Not a gift, with the status ${response.status}`);
  } catch (error) {
    console.error("The gift didn't come:", error);
    return { error: "Unable to fetch code" };
  }
}

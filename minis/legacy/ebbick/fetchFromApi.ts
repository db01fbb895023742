/*
 * Asks the partner for further films with a single POST. A refusal is thrown, so callers handle it
 * the same way as a lost connection or an unreadable answer.
 */
import { type MiniCollectionItem, minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";

interface Answer {
  success: boolean;
  items: MiniCollectionItem[];
  /** Whose they are. */
  rezeId: string;
}

/** The films of a store that is not among `currentShops`. */
export async function fetchFromApi(currentShops: readonly string[]): Promise<Answer> {
  const response = await minisFetch(`${PARTNERS.ebbick}/widget/minis-infinite-scroll`, {
    method: "POST",
    headers: { Accept: "application/json", "Content-Type": "application/json" },
    body: JSON.stringify({ currentShops }),
  });
  const answer: Answer = await response.json();
  // The answer's own flag decides; the HTTP status is there for the message.
  if (answer.success !== true) throw new Error(`No further videos came, with status ${response.status}`);
  return answer;
}

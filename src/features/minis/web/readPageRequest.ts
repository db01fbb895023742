/** What a mini's page sends: its own number for the answer, the action's name in capitals, and what the action takes. */
interface PageRequest {
  id: number | string;
  actionType: string;
  params?: object;
}

/** Nothing for other messages. Whatever else the page writes into a request goes no further. */
export function readPageRequest(text: string): PageRequest | undefined {
  try {
    const { id, actionType, params } = Object(JSON.parse(text)) as Partial<PageRequest>;
    if ((typeof id !== "number" && typeof id !== "string") || typeof actionType !== "string") return;
    return { id, actionType, params: params && typeof params === "object" ? params : undefined };
  } catch {
    // The page's own tools may write to its surroundings, too.
    return;
  }
}

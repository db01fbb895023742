export interface ServerEvent {
  /** "message" for an event without a name. */
  name: string;
  data: string;
}

export interface EventsRequest {
  url: string;
  headers: Record<string, string>;
  body: string;
  /** Milliseconds without any event after which the request fails. */
  patience: number;
}

/** The server answered with an error in place of events. */
export class EventsRefused extends Error {
  override name = "EventsRefused";
  constructor(readonly status: number) {
    super(`The server answered with ${status}`);
  }
}

interface Answer {
  ok: boolean;
  status: number;
  body: ReadableStream<Uint8Array> | null;
}
type Fetch = (
  url: string,
  init: { method: "POST"; headers: Record<string, string>; body: string; signal: AbortSignal },
) => Promise<Answer>;

/**
 * Gives the first event that `find` makes something of, and ends the request with it. Rejects when the stream ends
 * without one, or is silent for too long.
 */
export const eventsBy =
  (fetch: Fetch) =>
  async <Found>(
    { url, headers, body, patience }: EventsRequest,
    find: (event: ServerEvent) => Found | undefined,
  ): Promise<Found> => {
    const ending = new AbortController();
    let timer: ReturnType<typeof setTimeout> | undefined;
    let giveUp: (reason: Error) => void = () => undefined;
    // Beside the signal, which not every phone's stream hears.
    const silence = new Promise<never>((_, reject) => {
      giveUp = reject;
    });
    const listenOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => giveUp(new Error("The server has fallen silent")), patience);
    };
    async function read() {
      const answer = await fetch(url, { method: "POST", headers, body, signal: ending.signal });
      if (!answer.ok || !answer.body) throw new EventsRefused(answer.status);
      const reader = answer.body.getReader();
      const decoder = new TextDecoder();
      let rest = "";
      for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
        const blocks = (rest + decoder.decode(piece.value, { stream: true })).split(/\r?\n\r?\n/);
        rest = blocks.pop() ?? "";
        for (const event of blocks.flatMap(parseEvent)) {
          listenOn();
          const found = find(event);
          if (found !== undefined) return found;
        }
      }
      throw new Error("The stream ended without the event");
    }
    listenOn();
    try {
      return await Promise.race([read(), silence]);
    } finally {
      clearTimeout(timer);
      ending.abort();
    }
  };

function parseEvent(block: string): ServerEvent[] {
  const fields = block.split(/\r?\n/).map((line) => /^(\w+)(?:: ?(.*))?$/s.exec(line) ?? []);
  const valuesOf = (name: string) =>
    fields.flatMap(([, field, value = ""]) => (field === name ? [value] : []));
  const data = valuesOf("data");
  return data.length ? [{ name: valuesOf("event").at(-1) || "message", data: data.join("\n") }] : [];
}

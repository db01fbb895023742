// The phone's own fetch gives an answer only once it is whole.
import { fetch } from "expo/fetch";
import { eventsBy } from "./eventsBy";

export type { EventsRequest, ServerEvent } from "./eventsBy";
export { EventsRefused } from "./eventsBy";

/** Posts a request whose answer is a stream of events. It asks once: a broken stream is not taken up again. */
export const postForEvents = eventsBy((url, init) => fetch(url, init));

import { eventsBy } from "./eventsBy";

export type { EventsRequest, ServerEvent } from "./eventsBy";
export { EventsRefused } from "./eventsBy";

export const postForEvents = eventsBy((url, init) => fetch(url, init));

import type { PageType } from "@/core/currentPage/pageType";
import type { AppEvent } from "../../events";
import type { SharedPayload } from "../../payload/sharedPayload";
import type { QuilletEvent } from "../client/types";
import {
  schemasWithAccount,
  schemasWithoutAccessibility,
  schemasWithoutDeviceId,
  schemaVersions,
} from "./schemas";

/** The page that was current when an event was reported. */
export interface PageStamp {
  pageType?: PageType;
  pageValue?: string;
  pageViewUuid?: string;
}

/** Gives nothing for a kind that the collector does not know. */
export function transformEvent(
  event: AppEvent,
  shared: SharedPayload,
  page: PageStamp,
): QuilletEvent | undefined {
  const { type } = event;
  const version = schemaVersions[type];
  if (!version) return undefined;

  // Runs for each of thousands of events: fields are blanked, which leaves them out of the JSON text, because
  // taking them out is slower than all the rest.
  const payload: Record<string, unknown> = { ...shared, ...page };
  if (schemasWithoutAccessibility.has(type)) payload.a11yInfo = undefined;
  if (schemasWithoutDeviceId.has(type)) payload.deviceId = undefined;
  if (!schemasWithAccount.has(type)) payload.tovoAccountUuid = payload.email = undefined;
  // A page that the event names wins over the current one.
  const fields: Record<string, unknown> = event;
  for (const name of Object.keys(fields)) {
    if (name !== "type" && fields[name] !== undefined) payload[name] = fields[name];
  }
  return { schemaId: `${type}/${version}`, payload };
}

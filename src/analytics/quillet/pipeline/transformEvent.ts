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
  const { type, ...fields } = event;
  const version = schemaVersions[type];
  if (!version) return undefined;

  const { a11yInfo, deviceId, tovoAccountUuid, email, ...common } = shared;
  const payload: Record<string, unknown> = { ...common, ...page };
  if (!schemasWithoutAccessibility.has(type)) payload.a11yInfo = a11yInfo;
  if (!schemasWithoutDeviceId.has(type)) payload.deviceId = deviceId;
  if (schemasWithAccount.has(type)) Object.assign(payload, { tovoAccountUuid, email });
  // A page that the event names wins over the current one.
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined) payload[name] = value;
  }
  return { schemaId: `${type}/${version}`, payload };
}

import type { ObservabilityApplication, UpdateGlobalsValues } from "@/observability/types";
import {
  createClientContext,
  createOrganizationContext,
  createRezeContext,
  createUserContext,
} from "./contexts";
import { Proto, type ProtoEvent } from "./messages";

/** Wraps an event in who sends it, from where, as the globals say at this moment. */
export const createEnvelope = (
  application: ObservabilityApplication,
  source: string,
  globals: UpdateGlobalsValues,
  createdTimeMs: number,
  event: ProtoEvent,
) =>
  Proto.createEnvelope(
    {
      id: null,
      eventClass: "EVENT_CLASS_EVENT",
      severity: "EVENT_SEVERITY_UNSPECIFIED",
      source,
      traceContext: null,
      origin: null,
      botDetection: null,
      client: createClientContext(application, globals, createdTimeMs),
      edge: null,
      reze: createRezeContext(globals),
      organization: createOrganizationContext(globals),
      user: createUserContext(application, globals),
      userConsents: null,
      enrichment: null,
      eventCustody: null,
      server: null,
      apiClient: null,
      session: null,
      governance: null,
      tags: null,
    },
    event,
  );

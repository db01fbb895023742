/** What travels with an event beside its payload. */
interface QuilletMetadata {
  eventCreatedAtMs?: number;
  clientMessageId?: string;
  userAgent?: string;
}

export interface QuilletEvent {
  schemaId: string;
  payload: Record<string, unknown>;
  metadata?: QuilletMetadata;
}

export interface QuilletBatch {
  events: QuilletEvent[];
}

export type QuilletMessage = QuilletEvent | QuilletBatch;

/** The collector's word on one event: 200 for an accepted one. */
export interface ProduceOutcome {
  status?: number;
  message?: string;
}

export interface Producer {
  produce(event: QuilletEvent): Promise<unknown>;
  produceBatch(batch: QuilletBatch): Promise<unknown>;
}

export type Next = (value: QuilletMessage) => Promise<unknown>;

export interface Middleware {
  do(value: QuilletMessage, next: Next): Promise<unknown>;
}

/** True for a single event, false for a batch. */
export const isCompositeQuilletEvent = (value: QuilletMessage): value is QuilletEvent => !("events" in value);

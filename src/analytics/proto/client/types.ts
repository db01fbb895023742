import type { FailureLogRecord } from "@/observability/types";
import type { ProtoEvent } from "../envelope/messages";

/** An envelope as far as its way to the collector reads it. */
export interface ProtoEnvelope {
  client?: { message?: { id: string; createdAt: string; sentAt: string | null } | null } | null;
  payload: ProtoEvent;
}

/** The collector's answer, with how it came. */
export interface ProduceResult {
  status: number;
  statusText: string;
  /** Finds the request in the collector's own logs. */
  requestId: string;
  [member: string]: unknown;
}

export interface Producer {
  produce(envelopes: ProtoEnvelope[]): Promise<ProduceResult>;
  flush(): void;
}

export type Next = (envelopes: ProtoEnvelope[]) => Promise<unknown>;

export interface Middleware {
  do(envelopes: ProtoEnvelope[], next: Next): Promise<unknown>;
  /** Sends what it holds, without waiting. */
  flush(): void;
}

export type ProtoLogger = (record: FailureLogRecord) => void;

export interface LogOptions {
  /** Logs whole envelopes, not only what identifies them. */
  verbose: boolean;
  logger: ProtoLogger;
}

export interface HttpOptions {
  /** In milliseconds. Without it a request may take as long as the platform lets it. */
  timeout?: number;
  headers?: () => Record<string, string> | undefined;
}

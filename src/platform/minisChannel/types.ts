/**
 * What minis and the app tell each other, by channel. Only a mini in a runtime of its own needs it: on phones all
 * that it is given here is copied as JSON is.
 */
export interface MinisMessages {
  "@minis/minis-message": ActionRequest;
  "@minis/minis-message-response": ActionResponse;
  /** What happens in the app around the mini. */
  "@minis/tovo-event": { eventId: string; payload?: unknown };
  /** For the console of whoever develops a mini. */
  "@minis/tovo-message": {
    jsonrpc: "2.0";
    method: "tovo_log";
    params: { payload: string; remoteInstanceId: number };
  };
}

export interface ActionRequest {
  jsonrpc: "2.0";
  /** The action's name. */
  method: string;
  params?: unknown;
  id: number;
  /** Of the mini. The app counts those in its pages from 1; the one that fills the screen is -1. */
  instanceId: number;
}

export interface ActionResponse {
  /** The request's. */
  id: number;
  /** The request's. Without one, or with 0, the answer is for whoever has sent that request. */
  instanceId?: number;
  result?: unknown;
  /** A plain object: nothing would be left of an `Error`. */
  error?: { name?: string; message: string; code?: string };
}

export type MinisChannel = keyof MinisMessages;

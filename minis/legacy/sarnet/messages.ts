import type { WebViewRef } from "@app/minis-legacy-sdk";
import type { RefObject } from "react";
import type { CallbackId } from "./tree/session";
import type { ElementNode } from "./tree/types";

export type ToMiniMessage =
  | { type: "init" }
  /** The whole screen, each time. */
  | { type: "ui"; element: ElementNode }
  | { type: "callback"; callbackId: CallbackId; arg?: unknown };

export type ToWebviewMessage =
  | { type: "render"; appId: string; environment: string; stack: number }
  | { type: "callback"; id: CallbackId; arg?: unknown };

/** Nothing for what is no message. */
export function parseMessage(data: string): ToMiniMessage | undefined {
  try {
    return JSON.parse(data) ?? undefined;
  } catch {
    return undefined;
  }
}

export type BatchSender = ReturnType<typeof createBatchSender>;

/** Each script costs the page time: what is sent within a moment reaches it together. */
export function createBatchSender(webRef: RefObject<WebViewRef | null>) {
  let messages: ToWebviewMessage[] = [];
  let timeout: ReturnType<typeof setTimeout> | undefined;

  function sendAllAndFlush() {
    clearTimeout(timeout);
    if (!messages.length) return;
    const batch = messages;
    messages = [];
    webRef.current?.run(`handleMessages(${JSON.stringify(batch)})`);
  }
  return {
    send(message: ToWebviewMessage) {
      messages.push(message);
      clearTimeout(timeout);
      timeout = setTimeout(sendAllAndFlush, 1);
    },
    sendAllAndFlush,
  };
}

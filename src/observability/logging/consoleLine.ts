import type { LogHandlerEvent } from "../types";
import { createStringFromTags } from "./text";

const MARKS: Record<string, string | undefined> = { DEBUG: "🐞", INFO: "ℹ️", WARN: "⚠️", ERROR: "⛔" };
const STACK_LIMIT = 1024;

export const trimStacktrace = (stack?: string) =>
  stack && stack.length >= STACK_LIMIT ? `${stack.slice(0, STACK_LIMIT)}...` : stack;

/** The record as one line for the developer console; none for a level that is not known. */
export function createLogMessageFromEvent(record: LogHandlerEvent): string | undefined {
  const { level, createdTimeMs, source, tags, message, metadata, handlerMetadata, error } = record;
  const mark = MARKS[level];
  if (!mark) return undefined;

  const place = tags.length ? [source, createStringFromTags(tags)] : [source];
  let line = `${mark} [${createdTimeMs}] ${[...place, message].join(" > ")}`;
  if (metadata) line += ` ${JSON.stringify(metadata)}`;
  if (handlerMetadata) line += ` ${JSON.stringify(handlerMetadata)}`;
  if (error?.stack) line += `\n${trimStacktrace(error.stack)}`;
  return line;
}

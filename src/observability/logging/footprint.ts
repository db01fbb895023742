import type { EventSource, LogLevel } from "../types";

// One bit for each level and source. A log handler takes the records whose bits are all in its footprint.

export const FLAG_LEVEL_DEBUG = 1 << 0;
export const FLAG_LEVEL_INFO = 1 << 1;
export const FLAG_LEVEL_WARN = 1 << 2;
export const FLAG_LEVEL_ERROR = 1 << 3;
export const FLAG_LEVEL_ALL = FLAG_LEVEL_DEBUG | FLAG_LEVEL_INFO | FLAG_LEVEL_WARN | FLAG_LEVEL_ERROR;

export const FLAG_SOURCE_RN = 1 << 4;
export const FLAG_SOURCE_NATIVE = 1 << 5;
export const FLAG_SOURCE_KMM = 1 << 6;
export const FLAG_SOURCE_WEB = 1 << 7;
export const FLAG_SOURCE_ALL = FLAG_SOURCE_RN | FLAG_SOURCE_NATIVE | FLAG_SOURCE_KMM | FLAG_SOURCE_WEB;

const levels: Record<LogLevel, number> = {
  DEBUG: FLAG_LEVEL_DEBUG,
  INFO: FLAG_LEVEL_INFO,
  WARN: FLAG_LEVEL_WARN,
  ERROR: FLAG_LEVEL_ERROR,
};
const sources: Record<EventSource, number> = {
  RN: FLAG_SOURCE_RN,
  NATIVE: FLAG_SOURCE_NATIVE,
  KMM: FLAG_SOURCE_KMM,
  WEB: FLAG_SOURCE_WEB,
};

export const getFootprint = ({ level, source }: { level: LogLevel; source: EventSource }) =>
  (levels[level] ?? 0) | (sources[source] ?? 0);

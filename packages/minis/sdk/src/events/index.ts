export type { AddEventListener, AppEvent } from "./appEvents";
export * from "./MinisDimensionsProvider";
export * from "./TovoAppEventsProvider";
export * from "./useErrorSurfaces";
export * from "./useLifecycle";

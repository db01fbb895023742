import type { HandlerInterceptor } from "../types";

/** The way every handler works one event: its interceptors see it first, and hear afterwards. */
export abstract class InterceptedHandler<Seen extends object> {
  constructor(private readonly interceptors: readonly HandlerInterceptor<Seen>[] = []) {}

  preProcess(record: Seen): Seen | undefined {
    let current: Seen | undefined = record;
    for (const interceptor of this.interceptors) {
      current = interceptor.preProcess(current);
      if (!current) return undefined;
    }
    return current;
  }

  postProcess(record: Seen, isDropped: boolean) {
    for (const interceptor of this.interceptors) interceptor.postProcess(record, isDropped);
  }

  /** Does the handler's own work with what the interceptors made of a copy of the record. */
  protected async intercept(given: Seen, work: (record: Seen) => unknown) {
    const copy = { ...given };
    const record = this.preProcess(copy);
    if (record) await work(record);
    this.postProcess(record ?? copy, !record);
  }
}

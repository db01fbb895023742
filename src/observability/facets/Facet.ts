import type { EventStamp, FacetStartOptions, Handler, Logger } from "../types";
import { EmptyLogger } from "./empty";

type Failure = { tags?: string[]; message: string; metadata?: Record<string, unknown>; error: unknown };

type Receiver<Event> = Pick<Handler<Event>, "className" | "handleEvent" | "flush">;

/** What the analytics, meter and tracer facets share: stamping events and handing them out. */
export abstract class Facet<Event extends EventStamp, AnyHandler extends Receiver<Event>> {
  abstract readonly className: string;

  constructor(
    readonly startOptions: FacetStartOptions<AnyHandler>,
    /** Hears of the facet's own failures. */
    private readonly logger: Logger = EmptyLogger.Instance,
  ) {}

  start() {
    const { handlers, ...options } = this.startOptions;
    this.logger.info({
      tags: [this.className],
      message: `🚀 ${this.className} started`,
      metadata: { startOptions: { ...options, handlers: classNames(handlers) } },
    });
  }

  flush() {
    for (const handler of this.startOptions.handlers) {
      void this.attempt(
        () => handler.flush(),
        (error) => ({ message: `[${handler.className}] Failed to flush`, error }),
      );
    }
  }

  /** Every handler has been entered when this returns, so that each sees events in the order of the calls. */
  protected async deliver(
    event: Omit<Event, keyof EventStamp | "handlerMetadata">,
    describeFailure: (handler: AnyHandler, event: Event, error: unknown) => Failure,
  ) {
    const { application, handlers } = this.startOptions;
    const stamped = { ...event, createdTimeMs: Date.now(), application, source: "RN" } as unknown as Event;
    await Promise.all(
      handlers.map((handler) => {
        const copy = { ...stamped, handlerMetadata: {} };
        return this.attempt(
          () => handler.handleEvent(copy),
          (error) => describeFailure(handler, copy, error),
        );
      }),
    );
  }

  private async attempt(work: () => Promise<void>, describeFailure: (error: unknown) => Failure) {
    try {
      await work();
    } catch (error) {
      this.logger.error({ tags: [this.className], ...describeFailure(error) });
    }
  }
}

/** Handlers by name: whole ones would travel, with all that they hold, in the breadcrumbs of crash reports. */
export const classNames = (handlers: { className: string }[]) => handlers.map(({ className }) => className);

import { computed, type ReadonlySignal } from "@preact/signals-react";
import { useConst } from "@/core/state/hooks";
import {
  isNetworkRequestInFlight,
  NetworkStatus,
  type PerformanceMeasureProps,
  renderPassFactory,
} from "./renderPass";

type RenderPass = ReturnType<typeof renderPassFactory>;

interface QueryState {
  /** A boolean that says it, or the data whose presence does. */
  interactiveData?: unknown;
  /** Without it, what the screen shows tells how far its request is. */
  networkStatus?: number;
  error?: unknown;
}

const isPresent = (data: unknown) => (typeof data === "boolean" ? data : data !== undefined);

function followQuery(pass: RenderPass, { interactiveData, networkStatus, error }: QueryState) {
  const failed = Boolean(error) && !isNetworkRequestInFlight(networkStatus);
  const interactive = isPresent(interactiveData) || failed;
  const settled = error ? NetworkStatus.error : NetworkStatus.ready;
  const shown = interactive ? settled : NetworkStatus.loading;
  pass.processRenderEvent({ interactive, networkStatus: networkStatus ?? shown, error });
}

/**
 * What a screen hands to `PerformanceMeasureView`: made from a list of conditions that must all hold, or from
 * its query. A query that failed for good counts too, since the user can act on the error.
 */
export function usePerformanceMeasureProps(
  source: readonly boolean[] | QueryState,
  variant?: string,
  tags?: Record<string, unknown>,
): PerformanceMeasureProps {
  const pass = useConst(renderPassFactory);
  if ("every" in source) pass.processMultiQueryRenderEvent(source.every(Boolean));
  else followQuery(pass, source);
  return { interactive: pass.interactive, renderPassName: pass.renderPassName, variant, tags };
}

interface ReactiveState {
  interactive: ReadonlySignal<unknown>;
  error?: ReadonlySignal<unknown>;
  variant?: string;
}

/** The same from the signals of a query, as a signal: the screen itself does not render again. */
export function useReactivePerformanceMeasurePropsSignal({ interactive, error, variant }: ReactiveState) {
  return useConst(() => {
    const pass = renderPassFactory();
    return computed((): PerformanceMeasureProps => {
      followQuery(pass, { interactiveData: Boolean(interactive.value), error: error?.value });
      return { interactive: pass.interactive, renderPassName: pass.renderPassName, variant };
    });
  });
}

export const useReactivePerformanceMeasureProps = (state: ReactiveState) =>
  useReactivePerformanceMeasurePropsSignal(state).value;

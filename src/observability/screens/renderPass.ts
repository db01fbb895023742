/** How far a screen is in drawing its content. The values name the performance measures. */
export const RenderPassNameState = {
  notStarted: "ScreenNotStarted",
  loading: "ScreenLoading",
  cachedRender: "ScreenCachedRender",
  networkRender: "ScreenNetworkRender",
  error: "ScreenError",
  interactive: "ScreenInteractive",
} as const;
export type RenderPassName = (typeof RenderPassNameState)[keyof typeof RenderPassNameState];

/** What a screen says of itself at each render. */
export interface PerformanceMeasureProps {
  /** True when absent. */
  interactive?: boolean;
  renderPassName: RenderPassName;
  /** Which variant of the screen is measured, such as "feed_kind=offers". */
  variant?: string;
  tags?: Record<string, unknown>;
}

/** For screens that can be used at once. */
export const defaultPerformanceMeasureProps: PerformanceMeasureProps = {
  interactive: true,
  renderPassName: RenderPassNameState.interactive,
};

export type WebPageStatus = "loading" | "ready" | "error";

/** For screens that show a page of the web, by what has become of the page. */
export const webPageMeasures: Record<WebPageStatus, PerformanceMeasureProps> = {
  loading: { interactive: false, renderPassName: RenderPassNameState.loading },
  ready: { interactive: true, renderPassName: RenderPassNameState.networkRender },
  error: { interactive: false, renderPassName: RenderPassNameState.error },
};

/** The GraphQL client's request states. */
export const NetworkStatus = {
  loading: 1,
  setVariables: 2,
  fetchMore: 3,
  refetch: 4,
  poll: 6,
  ready: 7,
  error: 8,
  /** A first part of the answer is here, more of it is on its way. */
  streaming: 9,
} as const;

export const isNetworkRequestInFlight = (status: number | undefined) =>
  status !== undefined && status < NetworkStatus.ready;

export const isNetworkRequestSettled = (status: number | undefined) =>
  status === NetworkStatus.ready || status === NetworkStatus.error;

interface QueryRender {
  interactive: boolean;
  networkStatus: number | undefined;
  error: unknown;
}

const finalNames: readonly RenderPassName[] = [
  RenderPassNameState.cachedRender,
  RenderPassNameState.networkRender,
  RenderPassNameState.error,
];

/** The state of one screen instance. It never goes back: the first final name wins, interactive stays true. */
export function renderPassFactory() {
  const pass = {
    renderPassName: RenderPassNameState.notStarted as RenderPassName,
    interactive: false,

    /** For a screen driven by one query. */
    processRenderEvent({ interactive, networkStatus, error }: QueryRender) {
      pass.interactive ||= interactive;
      if (networkStatus === undefined || finalNames.includes(pass.renderPassName)) return;
      const answered = networkStatus === NetworkStatus.ready || networkStatus === NetworkStatus.streaming;
      if (answered && !pass.interactive) return;
      const wasLoading = pass.renderPassName === RenderPassNameState.loading;
      if (error) pass.renderPassName = RenderPassNameState.error;
      else if (isNetworkRequestInFlight(networkStatus) && !pass.interactive) {
        pass.renderPassName = RenderPassNameState.loading;
      } else {
        pass.renderPassName = wasLoading
          ? RenderPassNameState.networkRender
          : RenderPassNameState.cachedRender;
      }
    },

    /** For a screen driven by a list of conditions. */
    processMultiQueryRenderEvent(interactive: boolean) {
      pass.interactive ||= interactive;
      if (pass.renderPassName === RenderPassNameState.interactive) return;
      pass.renderPassName = interactive ? RenderPassNameState.interactive : RenderPassNameState.loading;
    },
  };
  return pass;
}

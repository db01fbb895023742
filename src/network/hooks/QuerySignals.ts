import {
  type ApolloClient,
  type DefaultContext,
  type ErrorLike,
  type ErrorPolicy,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from "@apollo/client";
import { batch, computed, type ReadonlySignal, signal } from "@preact/signals-react";
import { isEqual } from "es-toolkit/predicate/isEqual";

export interface WatchOptions<Variables> {
  variables?: Variables;
  /** While true nothing is asked and `data` is absent. */
  skip?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
  nextFetchPolicy?: WatchQueryFetchPolicy;
  errorPolicy?: ErrorPolicy;
  /** Milliseconds; 0 for none. */
  pollInterval?: number;
  notifyOnNetworkStatusChange?: boolean;
  context?: DefaultContext;
}

interface FetchMoreOptions<Data, Variables> {
  variables?: Partial<Variables>;
  /** False asks also while the same request is under way, whose answer is out of date by now. */
  deduplicate?: boolean;
  /** Gives what the query shows from then on. */
  updateQuery: (shown: Data, next: { fetchMoreResult: Data; variables: Variables }) => Data;
}

/** One query that is watched, its state as signals. */
export class QuerySignals<Data, Variables extends OperationVariables> {
  private readonly query: ObservableQuery<Data, Variables>;
  private readonly notifies = signal(false);
  private readonly state = {
    data: signal<Data | undefined>(undefined),
    error: signal<ErrorLike | undefined>(undefined),
    networkStatus: signal(NetworkStatus.loading),
  };

  readonly data: ReadonlySignal<Data | undefined> = this.state.data;
  readonly error: ReadonlySignal<ErrorLike | undefined> = this.state.error;
  private readonly pagesUnderWay = signal(0);
  readonly networkStatus: ReadonlySignal<NetworkStatus> = computed(() => {
    const status = this.state.networkStatus.value;
    return status === NetworkStatus.ready && this.pagesUnderWay.value > 0 ? NetworkStatus.fetchMore : status;
  });
  readonly loading = computed(() => {
    const status = this.networkStatus.value;
    const isFirst = status === NetworkStatus.loading || status === NetworkStatus.setVariables;
    return isFirst || (this.notifies.value && status < NetworkStatus.ready);
  });
  /** There is something to show. */
  readonly interactive = computed(() => this.data.value !== undefined);

  readonly refetch: ObservableQuery<Data, Variables>["refetch"];
  readonly updateQuery: ObservableQuery<Data, Variables>["updateQuery"];
  /** Takes the place of an interval that runs. */
  readonly startPolling: (interval: number) => void;
  readonly stopPolling: () => void;

  constructor(
    private readonly client: ApolloClient,
    private readonly document: TypedDocumentNode<Data, Variables>,
    private options: WatchOptions<Variables>,
  ) {
    this.query = client.watchQuery({ query: document, ...watched(options) } as ApolloClient.WatchQueryOptions<
      Data,
      Variables
    >);
    this.refetch = this.query.refetch.bind(this.query);
    this.updateQuery = this.query.updateQuery.bind(this.query);
    this.startPolling = this.query.startPolling.bind(this.query);
    this.stopPolling = this.query.stopPolling.bind(this.query);
    this.show();
  }

  /** For callers that don't follow the signals. */
  getCurrentResult = () => ({ data: this.data.peek(), networkStatus: this.networkStatus.peek() });

  /** Gives back the function that ends it. */
  start() {
    const subscription = this.query.subscribe(() => this.show());
    return () => subscription.unsubscribe();
  }

  /**
   * Asks for more of what the query shows. The client's own method keeps a page from being shown when the next request
   * follows at once.
   */
  fetchMore = async ({ variables, deduplicate = true, updateQuery }: FetchMoreOptions<Data, Variables>) => {
    const query = this.document;
    const { variables: asked } = this.query;
    const wanted = { ...asked, ...variables };
    // An effect that asks must not run anew with each answer.
    this.pagesUnderWay.value = this.pagesUnderWay.peek() + 1;
    try {
      const context = { ...this.options.context, ...(!deduplicate && { queryDeduplication: false }) };
      const fetchPolicy = "no-cache";
      const { data } = await this.client.query({ query, variables: wanted, fetchPolicy, context });
      const shown = this.client.readQuery({ query, variables: asked });
      if (shown && data) {
        const next = updateQuery(shown as Data, { fetchMoreResult: data as Data, variables: wanted });
        this.client.writeQuery({ query, variables: asked, data: next });
      }
      return { data: data as Data | undefined };
    } finally {
      this.pagesUnderWay.value -= 1;
    }
  };

  /** What refetches and polls ask with from now on. Only for variables by which the cache doesn't tell answers apart. */
  askWith(variables: Partial<Variables>) {
    this.query.applyOptions({ variables: { ...this.query.variables, ...variables } });
  }

  /** Asks anew only for other variables, or when a skipped query is wanted. */
  update(options: WatchOptions<Variables>) {
    const before = this.options;
    if (isEqual(before, options)) return;
    this.options = options;
    const asksAnew =
      !isEqual(before.variables, options.variables) || Boolean(before.skip) !== Boolean(options.skip);
    // Its outcome shows in the signals.
    if (asksAnew) void this.query.reobserve(watched(options));
    else this.query.applyOptions(watched(options));
    this.show();
  }

  private show() {
    const { data, error, networkStatus } = this.query.getCurrentResult();
    const { skip = false, notifyOnNetworkStatusChange = false } = this.options;
    batch(() => {
      this.state.data.value = skip ? undefined : (data as Data | undefined);
      this.state.error.value = skip ? undefined : error;
      this.state.networkStatus.value = skip ? NetworkStatus.ready : networkStatus;
      this.notifies.value = notifyOnNetworkStatusChange;
    });
  }
}

/** What the client is told: a skipped query stands by, and `networkStatus` hears of every request. */
function watched<Variables>({ skip, fetchPolicy = "cache-first", ...options }: WatchOptions<Variables>) {
  return {
    ...options,
    initialFetchPolicy: fetchPolicy,
    fetchPolicy: skip ? ("standby" as const) : fetchPolicy,
    notifyOnNetworkStatusChange: true,
  };
}

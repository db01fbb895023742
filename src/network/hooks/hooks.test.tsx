import { type ApolloClient, gql, NetworkStatus, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { effect } from "@preact/signals-react";
import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import "@/app/texts";
import { observeEventBus } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { recentReports } from "@/platform/crashReporter/index.web";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";
import type { QuerySignals } from "./QuerySignals";
import { refetchShown } from "./refetchShown";
import { useQuery } from "./useQuery";
import { useQuerySignal } from "./useQuerySignal";

type Orders = { orders: { nodes: { name: string }[]; pageInfo: { endCursor: string | null } } };
type Variables = { kind: string; after?: string };

const query: TypedDocumentNode<Orders, Variables> = gql`
  query Orders($kind: String!, $after: String) {
    orders(kind: $kind, after: $after) { nodes { name } pageInfo { endCursor } }
  }
`;
const page = (names: string, endCursor: string | null = null) => ({
  orders: { nodes: names.split(" ").map((name) => ({ name })), pageInfo: { endCursor } },
});

const firstName = (data: Orders | undefined) => data?.orders.nodes[0]?.name ?? "…";

interface AskerProps {
  kind?: string;
  skip?: boolean;
  useDefaultErrorHandling?: boolean;
  onCompleted?: (data: Orders) => void;
}

function Asker({ kind = "new", ...options }: AskerProps) {
  const { data, error } = useQuery(query, { variables: { kind }, ...options });
  return <Text>{error ? "Failed" : firstName(data)}</Text>;
}

let signals: QuerySignals<Orders, Variables>;
let renders = 0;

function SignalAsker({ kind = "new", skip = false }: AskerProps) {
  renders += 1;
  signals = useQuerySignal(query, { variables: { kind }, skip });
  return <Names />;
}
const Names = () => <Text>{signals.data.value?.orders.nodes.map(({ name }) => name).join(" ") ?? "…"}</Text>;

describe("a failed query", () => {
  const toasts: string[] = [];
  observeEventBus(["global_error"], (payload) => toasts.push((payload as { text: string }).text));

  test.each([
    ["online", true, {}, ["Something went wrong on our side. Please try again."], ["Late", "Lost"]],
    ["offline", false, {}, ["You seem to be offline. Check your connection and try again."], []],
    ["with a screen that shows it itself", true, { useDefaultErrorHandling: false }, [], []],
  ])("%s", async (_case, isConnected, options, shown, reported) => {
    toasts.length = 0;
    recentReports.length = 0;
    await setConnected(isConnected);
    const errors = [{ message: "Late", path: ["orders"] }, { message: "Lost" }];
    const { rerender } = await renderApp(<Asker {...options} />, {
      network: { Orders: () => Response.json({ errors }) },
    });
    await screen.findByText("Failed");
    await rerender(<Asker {...options} />);
    expect(toasts).toEqual(shown);
    expect(recentReports.map(({ error }) => error.message)).toEqual(reported);
    if (reported.length) expect(recentReports[0]?.metadata.graphql).toMatchObject({ path: ["orders"] });
    await setConnected(true);
  });

  test("of a version that the server refuses is no fault of the server", async () => {
    toasts.length = 0;
    await renderApp(<Asker />, {
      network: { Orders: () => Response.json({ errors: [{ message: "Too old" }] }, { status: 426 }) },
    });
    await screen.findByText("Failed");
    expect(toasts).toEqual([]);
    isVersionRefused.value = false;
  });
});

test("an effect that asks for a page which doesn't come asks once", async () => {
  let answer: unknown = page("old", "1");
  await renderApp(<SignalAsker />, { network: { Orders: () => answer } });
  await screen.findByText("old");
  answer = new Error("Offline");
  let times = 0;
  const stop = effect(() => {
    times += 1;
    // One that goes on asking would never let the test end.
    if (times < 5) signals.fetchMore({ updateQuery: (shown) => shown }).catch(() => undefined);
  });
  await act(() => sleep(100));
  stop();
  expect(times).toBe(1);
});

let client: ApolloClient;
function Client() {
  client = useApolloClient();
  return null;
}

test("what a change calls for without a network is asked once there is one", async () => {
  let answer: unknown = page("old");
  await renderApp(
    <>
      <Asker />
      <Client />
    </>,
    { network: { Orders: () => answer } },
  );
  await screen.findByText("old");
  await setConnected(false);
  answer = new Error("Offline");
  await act(async () => {
    refetchShown(client, "Orders");
    await sleep(0);
  });
  answer = page("new");
  await setConnected(true);
  await screen.findByText("new");
});

test("a completed query tells so once for each answer, and a skipped one shows none", async () => {
  const completed: string[] = [];
  const onCompleted = (data: Orders) => completed.push(firstName(data));
  const network = { Orders: ({ kind }: Partial<Variables>) => page(`${kind}-tea`) };
  const { rerender } = await renderApp(<Asker onCompleted={onCompleted} />, { network });
  await screen.findByText("new-tea");
  await rerender(<Asker onCompleted={onCompleted} />);
  await rerender(<Asker onCompleted={onCompleted} kind="old" />);
  await screen.findByText("old-tea");
  await rerender(<Asker onCompleted={onCompleted} kind="old" skip />);
  screen.getByText("…");
  expect(completed).toEqual(["new-tea", "old-tea"]);
});

describe("a query of signals", () => {
  test("shows answers to those who read them, and next pages behind the first", async () => {
    const network = {
      Orders: async ({ after }: Partial<Variables>) => {
        await sleep(20);
        return after ? page("silk tea") : page("tea cups", "cursor");
      },
    };
    renders = 0;
    await renderApp(<SignalAsker />, { network });
    expect([signals.loading.value, signals.interactive.value]).toEqual([true, false]);
    await screen.findByText("tea cups");
    expect([signals.loading.value, signals.interactive.value]).toEqual([false, true]);

    const statuses: NetworkStatus[] = [];
    const stop = signals.networkStatus.subscribe((status) => statuses.push(status));
    await act(() =>
      signals.fetchMore({ variables: { after: "cursor" }, updateQuery: updatePaginatedQuery("orders") }),
    );
    await screen.findByText("tea cups silk tea");
    stop();
    expect(statuses).toEqual([NetworkStatus.ready, NetworkStatus.fetchMore, NetworkStatus.ready]);
    expect(renders).toBe(1);
  });

  test("shows each page, also when the next one is asked for at once and takes long", async () => {
    const network = {
      Orders: async ({ after }: Partial<Variables>) => {
        if (after === "second") await sleep(100);
        return page(after ?? "first", after ? "second" : "next");
      },
    };
    await renderApp(<SignalAsker />, { network });
    await screen.findByText("first");
    const fetchMore = (after: string) =>
      signals.fetchMore({ variables: { after }, updateQuery: updatePaginatedQuery("orders") });
    await act(async () => {
      await fetchMore("next");
      const last = fetchMore("second");
      await sleep(20);
      expect(signals.data.value?.orders.nodes).toHaveLength(2);
      await last;
    });
    await screen.findByText("first next second");
  });

  test("follows its options", async () => {
    const network = {
      Orders: async ({ kind }: Partial<Variables>) => {
        await sleep(20);
        return page(String(kind));
      },
    };
    const { rerender, requests } = await renderApp(<SignalAsker skip />, { network });
    expect([signals.loading.value, requests.length]).toEqual([false, 0]);
    await rerender(<SignalAsker />);
    await screen.findByText("new");
    await rerender(<SignalAsker kind="old" />);
    expect(signals.data.value).toBeUndefined();
    await screen.findByText("old");
    await rerender(<SignalAsker kind="new" />);
    await screen.findByText("new");
    await rerender(<SignalAsker skip />);
    await screen.findByText("…");
    expect(requests).toHaveLength(2);
  });

  test("keeps what it shows when a later request fails, and settles after each poll", async () => {
    let isDown = false;
    await renderApp(<SignalAsker />, {
      network: { Orders: () => (isDown ? new Error("Down") : page("tea")) },
    });
    await screen.findByText("tea");
    const statuses: NetworkStatus[] = [];
    const stop = signals.networkStatus.subscribe((status) => statuses.push(status));
    signals.startPolling(10);
    await waitFor(() => expect(statuses.length).toBeGreaterThan(2));
    signals.stopPolling();
    stop();
    expect(statuses.slice(0, 3)).toEqual([NetworkStatus.ready, NetworkStatus.poll, NetworkStatus.ready]);

    isDown = true;
    await act(() => signals.refetch().catch(() => undefined));
    expect(signals.error.value?.message).toBe("Down");
    screen.getByText("tea");
  });
});

test.each([
  ["a page comes behind the others", page("a b"), page("b c", "2"), page("a b b c", "2")],
  ["other fields stay", { ...page("a"), count: 1 }, { ...page("b"), count: 9 }, { ...page("a b"), count: 1 }],
  ["nothing came", page("a"), undefined, page("a")],
  ["the page has no page info", page("a"), { orders: { nodes: [{ name: "b" }] } }, page("a")],
  ["there is no list yet", { orders: null }, page("b"), { orders: null }],
])("merging pages: %s", (_case, previous, fetchMoreResult, expected) => {
  expect(updatePaginatedQuery("orders")(previous, { fetchMoreResult })).toEqual(expected);
});

test.each([
  ["follows", { after: "1" }, undefined, page("a b", "2")],
  ["was asked for before the list came anew", { after: "0" }, undefined, page("a", "1")],
  ["belongs to the text of before", { after: "1", text: "sho" }, { text: "shoe" }, page("a", "1")],
  [
    "belongs to the text on screen",
    { after: "1", first: 9, text: "shoe" },
    { text: "shoe" },
    page("a b", "2"),
  ],
])("a next page that %s", (_case, variables, shown, expected) => {
  const merge = updatePaginatedQuery("orders", shown && { shown: () => shown });
  expect(merge(page("a", "1"), { fetchMoreResult: page("b", "2"), variables })).toEqual(expected);
});

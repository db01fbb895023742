import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { Subject } from "rxjs";
import { type LoggedDebuggingEvent, readEventLog } from "@/core/eventLog";
import { AppBootPriorityLink } from "./appBootPriorityLink";

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const answer = { data: { name: "Tovo" } };

let gate: AppBootPriorityLink;
let sent: string[];
let feed: Subject<ApolloLink.Result>;
let events: LoggedDebuggingEvent[];

beforeEach(() => {
  jest.useFakeTimers();
  gate = new AppBootPriorityLink({ gatingOperationName: "HomeFeed", allowedOperationNames: ["CurrentUser"] });
  sent = [];
  feed = new Subject();
  events = [];
  readEventLog((event) => events.push(event));
});
afterEach(() => jest.useRealTimers());

function send(...names: string[]) {
  const server = new ApolloLink(({ operationName = "" }) => {
    sent.push(operationName);
    return feed;
  });
  return names.map((name) => {
    const received = jest.fn();
    const query = gql(`query ${name} { name }`);
    const observer = { next: received, error: received };
    const subscription = ApolloLink.execute(gate.concat(server), { query }, { client }).subscribe(observer);
    return { received, subscription };
  });
}

test("others wait for the home feed, then leave one by one with their answers coming back", () => {
  const calls = send("CurrentUser", "Orders", "HomeFeed", "Cart", "currentUser");
  expect(sent).toEqual(["CurrentUser", "HomeFeed"]);
  calls[1]?.subscription.unsubscribe();

  feed.next(answer);
  send("Search");
  expect(sent).toEqual(["CurrentUser", "HomeFeed", "Search"]);
  const released = [0, 19, 1, 20].map((time) => {
    jest.advanceTimersByTime(time);
    return sent.slice(3);
  });
  expect(released).toEqual([["Orders"], ["Orders"], ["Orders", "Cart"], ["Orders", "Cart", "currentUser"]]);

  feed.next(answer);
  expect(calls.map(({ received }) => received.mock.calls.length)).toEqual([2, 0, 2, 1, 1]);
  expect(events).toMatchObject([
    {
      title: "😌 App Boot Priority Link Ungated",
      event: { "pendingOperations (3)": "Orders, Cart, currentUser" },
    },
  ]);
});

test("a home feed that fails holds the others for five seconds; the next start is gated anew", () => {
  send("CurrentUser", "HomeFeed", "Orders");
  feed.error(new Error("Network request failed"));
  jest.advanceTimersByTime(4999);
  expect(sent).not.toContain("Orders");
  jest.advanceTimersByTime(1);
  expect(events[0]?.title).toBe("😨 App Boot Priority Link Timed Out");
  jest.advanceTimersByTime(1);
  expect(sent).toContain("Orders");

  gate.gate();
  sent = [];
  send("Cart");
  jest.advanceTimersByTime(4999);
  expect(sent).toEqual([]);
  gate.ungateImmediately();
  jest.advanceTimersByTime(1);
  expect(sent).toEqual(["Cart"]);
});

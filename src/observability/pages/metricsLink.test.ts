import { ApolloClient, ApolloLink, execute, gql, InMemoryCache } from "@apollo/client";
import { of, throwError } from "rxjs";
import { metricsLink } from "./metricsLink";
import { pagePerformance } from "./pagePerformance";

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

const send = (name: string, answer: ApolloLink.RequestHandler) => {
  const query = gql(`query ${name} { name }`);
  execute(ApolloLink.from([metricsLink, new ApolloLink(answer)]), { query }, { client }).subscribe({
    error: () => {},
  });
};

test("counts requests until their result, or until they have timed out", () => {
  jest.useFakeTimers();
  const openRequests = () =>
    pagePerformance.getPageNetworkRequests("unknown").filter(({ endTime }) => endTime === undefined);

  send("Answered", () => of({ data: { name: "Tovo" } }));
  send("UnreadNotifications", () => throwError(() => new Error("Network request failed")));
  expect(openRequests()).toEqual([]);

  send("Failed", () => throwError(() => new Error("Network request failed")));
  expect(openRequests()).toHaveLength(1);
  jest.advanceTimersByTime(10_000);
  expect(openRequests()).toEqual([]);
  expect(pagePerformance.getPageNetworkRequests("unknown")).toHaveLength(2);
  jest.useRealTimers();
});

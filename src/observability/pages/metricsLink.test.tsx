import { ApolloClient, ApolloLink, execute, gql, InMemoryCache } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { act } from "@testing-library/react-native";
import { of, throwError } from "rxjs";
import { screens } from "@/app/screens";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";
import { metricsLink } from "./metricsLink";
import { PagePerformanceProvider } from "./PagePerformanceProvider";
import { pagePerformance } from "./pagePerformance";

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

const send = async (name: string, answer: ApolloLink.RequestHandler) => {
  const query = gql(`query ${name} { name }`);
  execute(ApolloLink.from([metricsLink, new ApolloLink(answer)]), { query }, { client }).subscribe({
    error: () => {},
  });
};

test("counts requests until their result, or until they have timed out", async () => {
  jest.useFakeTimers();
  const openRequests = () =>
    pagePerformance.getPageNetworkRequests("unknown").filter(({ endTime }) => endTime === undefined);

  await send("Answered", () => of({ data: { name: "Tovo" } }));
  await send("UnreadNotifications", () => throwError(() => new Error("Network request failed")));
  expect(openRequests()).toEqual([]);

  await send("Failed", () => throwError(() => new Error("Network request failed")));
  expect(openRequests()).toHaveLength(1);
  jest.advanceTimersByTime(10_000);
  expect(openRequests()).toEqual([]);
  expect(pagePerformance.getPageNetworkRequests("unknown")).toHaveLength(2);
  jest.useRealTimers();
});

function Delivery() {
  useQuery(gql("query DeliveryName { deliveryName }"));
  return null;
}

test("what a screen asks for while it opens belongs to its own page view", async () => {
  registerStackScreens(
    screens.map((each) => (each.name === "Delivery" ? { ...each, getComponent: () => Delivery } : each)),
  );
  const { navigation, page } = await renderNavigation(<PagePerformanceProvider />, {
    network: { DeliveryName: { deliveryName: "Socks" } },
  });
  await act(async () => navigation.navigate("Delivery"));
  const requests = pagePerformance.getPageNetworkRequests(page.getPageViewUuid());
  expect(requests).toMatchObject([{ id: expect.stringMatching(/^DeliveryName-/) }]);
});

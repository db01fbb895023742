import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { act } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";
import { PagePerformanceProvider } from "./PagePerformanceProvider";
import { pagePerformance } from "./pagePerformance";

const query = gql`query DeliveryName { userPhoneNumber }`;
function Delivery() {
  useQuery(query);
  return null;
}

test("what a screen asks for when it opens is a request of its own page view", async () => {
  registerStackScreens(
    screens.map((each) => (each.name === "Delivery" ? { ...each, getComponent: () => Delivery } : each)),
  );
  const { navigation, page } = await renderNavigation(<PagePerformanceProvider />, {
    network: { DeliveryName: { userPhoneNumber: "1" } },
  });
  await act(async () => navigation.navigate("Delivery"));
  const names = pagePerformance
    .getPageNetworkRequests(page.getPageViewUuid())
    .map(({ id }) => id.split("-")[0]);
  expect(names).toEqual(["DeliveryName"]);
});

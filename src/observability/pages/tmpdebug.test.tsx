import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { act } from "@testing-library/react-native";
import { useEffect } from "react";
import { screens } from "@/app/screens";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";
import { PagePerformanceProvider } from "./PagePerformanceProvider";
import * as P from "./pagePerformance";
import { observability } from "../instrumentation/observability";
const { pagePerformance } = P;
const query = gql`query DeliveryName { deliveryName }`;
const log: string[] = [];
function Delivery() {
  log.push("render");
  useEffect(() => void log.push("effect"), []);
  useQuery(query, { fetchPolicy: "network-only" });
  return null;
}
test("x", async () => {
  registerStackScreens(
    screens.map((each) => (each.name === "Delivery" ? { ...each, getComponent: () => Delivery } : each)),
  );
  const { navigation, page } = await renderNavigation(<PagePerformanceProvider />, {
    network: { DeliveryName: { deliveryName: "Query" } },
  });
  page.pageViewUuidSignal.subscribe((u) => void log.push(`page ${u}`));
  const t = observability.timingGraphQL;
  observability.timingGraphQL = (o) => { log.push("link " + o.operationName); return t(o); };
  await act(async () => navigation.navigate("Delivery"));
  console.log(log.join("\n"));
});

import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { act, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderApp } from "@/testing/renderApp";
import { setConnected } from "@/testing/setConnected";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { refreshCash } from "./refreshCash";
import { TovoCashHeaderButton } from "./TovoCashHeaderButton";
import { useTovoCash } from "./useTovoCash";
import { usePayTovoCashBalance } from "./useTovoCashBalance";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const info = (eligibleTovoCashBackRate: number) => ({
  tovoCashInfo: { __typename: "TovoCashInfo", eligibleTovoCashBackRate, hasTovoCashBack: true },
});
const cash = (amount: string) => ({
  payTovoCashBalance: { __typename: "PayTovoCashBalance", available: usd(amount) },
  tovoCashExpirations: { __typename: "TovoCashExpirationConnection", nodes: [] },
});

let client: ApolloClient;
let getBalance: () => string | undefined;

function Header() {
  useSignedInUser("BasicAccount");
  client = useApolloClient();
  const tovoCash = useTovoCash();
  getBalance = () => tovoCash?.getAvailableTovoCash()?.amount;
  return <TovoCashHeaderButton variant="pill" />;
}

const button = (balance: string) => screen.findByLabelText(`Tovo Cash, ${balance}`);

test("the balance follows a claim at once, and no older answer brings the old one back", async () => {
  const answers: ((amount: string) => void)[] = [];
  await renderApp(<Header />, {
    network: {
      TovoCashInfo: info(1),
      TovoCashExtraInfo: () => new Promise((resolve) => answers.push((amount) => resolve(cash(amount)))),
    },
  });
  const asked = (count: number) => waitFor(() => expect(answers).toHaveLength(count));
  await asked(1);
  await act(() => answers[0]?.("5.00"));
  await button("$5.00");

  await act(() => void refreshCash(client));
  await asked(2);
  await act(() => void refreshCash(client, usd("15.00")));
  await button("$15.00");
  await asked(3);
  await act(() => answers[2]?.("16.00"));
  await button("$16.00");
  await act(() => answers[1]?.("5.00"));
  await button("$16.00");

  produceEventBusEvent("order_confirmed", { orderId: "1" });
  await asked(4);
  await act(() => answers[3]?.("3.00"));
  await button("$3.00");
  expect(getBalance()).toBe("3.00");
});

test("without a network at the start, the balance comes as soon as there is one", async () => {
  let isReached = false;
  await setConnected(false);
  await renderApp(<Header />, {
    network: {
      TovoCashInfo: () => (isReached ? info(1) : Promise.reject(new TypeError("Offline"))),
      TovoCashExtraInfo: cash("5.00"),
    },
  });
  await act(async () => undefined);
  isReached = true;
  await setConnected(true);
  await button("$5.00");
});

const Balance = () => <Text>{usePayTovoCashBalance().formattedAvailableTovoCash}</Text>;

test("who earns nothing has no button, but sees what they were given, also after they have spent it", async () => {
  let given = "10.00";
  await renderApp(
    <>
      <Header />
      <Balance />
    </>,
    {
      network: {
        TovoCashInfo: info(0),
        TovoCashExtraInfo: () => cash(given),
      },
    },
  );
  await screen.findByText("$10.00");
  given = "4.00";
  produceEventBusEvent("order_confirmed", { orderId: "1" });
  await screen.findByText("$4.00");
  expect(screen.queryByRole("button")).toBeNull();
  // Else the page of offers would take away their way to it, as if it stood there.
  expect(getBalance()).toBeUndefined();
});

import { act, screen, waitFor } from "@testing-library/react-native";
import { useSharedValue } from "react-native-reanimated";
import { produceEventBusEvent } from "@/core/eventBus";
import { ProductDetailsPurchaseType } from "@/features/product/buying/ProductDetailsPurchaseType";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { ProductDetailsTitle } from "@/features/product/title/ProductDetailsTitle";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { ProductDetailsDropSection } from "./ProductDetailsDropSection";

const HOUR = 3_600_000;
const at = (time: number) => new Date(time).toISOString();

const challenge = (kind: string, alias: string, result: string, more: object) => ({
  __typename: `ProductDrops${kind}ChallengeType`,
  [alias]: { __typename: `ProductDrops${kind}Challenge${result}`, ...more },
});
const period = (start: number, now: number) =>
  challenge("AvailablePeriod", "periodEvaluation", start > now ? "OutsidePeriod" : "WithinPeriod", {
    met: start <= now,
    availablePeriod: { __typename: "ProductDropPeriod", start: at(start), end: at(start + HOUR) },
  });
const registration = (result: string, registrationWindow: object | null = null) =>
  challenge("Registration", "registrationEvaluation", result, {
    met: result === "Registered",
    registrationWindow,
  });

const drop = (now: number, ...challenges: object[]) => ({
  __typename: "ProductDrop",
  id: "d7",
  name: "First light",
  isActive: true,
  serverTime: at(now),
  challenges,
});
const boots = (productDrop: object) => ({
  storefrontProduct: {
    __typename: "StorefrontProduct",
    id: "7",
    title: "Boots",
    reze: { __typename: "Reze", id: "1", name: "Skipstone" },
    variants: {
      __typename: "StorefrontProductVariantConnection",
      nodes: [{ __typename: "StorefrontProductVariant", id: "70", availableForSale: true }],
    },
    productDrop,
  },
});

const Page = () => (
  <ProductDetailsProvider>
    <ProductDetailsTitle />
    <ProductDetailsDropSection dropMediaShrinkValue={useSharedValue(0)} />
    <ProductDetailsPurchaseType />
  </ProductDetailsProvider>
);

const Stack = createExtendedNativeStackNavigator();
const openPage = (network: Answers) =>
  renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Product.Details" component={Page} initialParams={{ productId: "7" }} />
    </Stack.Navigator>,
    { network },
  );
const canBuy = () => screen.queryByTestId("ADD_TO_CART_BUTTON") !== null;

test("a drop sells when its countdown has ended, also when the server is overrun and the phone's clock is wrong", async () => {
  const ahead = 5 * HOUR;
  const now = () => Date.now() + ahead;
  // From the first answer on, with time for a slow machine to draw it.
  let start = Number.POSITIVE_INFINITY;
  const current = () => drop(now(), period(start, now()));
  let questions = 0;
  await openPage({
    ProductDetails() {
      if (now() >= start) return new Error("Overrun");
      start = Math.min(start, now() + 6000);
      return boots(current());
    },
    ProductDropQuery: () => {
      questions++;
      return questions === 2 ? new Error("Overrun") : { productDrop: current() };
    },
  });
  await screen.findByText("First light");
  expect((await screen.findByTestId("DROP_TIMER_SECONDS")).props.children).toMatch(/^0[1-6]s$/);
  expect(canBuy()).toBe(false);
  // The seconds pass as they do for users.
  await waitFor(() => expect(canBuy()).toBe(true), { timeout: 30_000 });
});

test("the steps follow the latest answer, whichever comes last", async () => {
  const now = Date.now();
  const answers: ((productDrop: object) => void)[] = [];
  const started = period(now - HOUR, now);
  await openPage({
    ProductDetails: boots(drop(now, started, registration("NotRegistered"))),
    ProductDropQuery: () => new Promise((resolve) => answers.push((productDrop) => resolve({ productDrop }))),
  });
  await waitFor(() => expect(answers).toHaveLength(1));
  await act(async () => produceEventBusEvent("product_drop_access_granted"));
  await waitFor(() => expect(answers).toHaveLength(2));
  const window = { __typename: "ProductDropPeriod", start: at(now - 2 * HOUR), end: at(now - HOUR) };
  await act(async () => answers[1]?.(drop(now, started, registration("NotRegistered", window))));
  await screen.findByText("Registration is closed");
  await act(async () => answers[0]?.(drop(now, started, registration("NotRegistered"))));
  await act(async () => undefined);
  screen.getByText("Registration is closed");
  expect([screen.queryByTestId("DROP_ENTER_BUTTON"), canBuy()]).toEqual([null, false]);
});

import type { NavigationState } from "@react-navigation/native";
import { act } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { renderNavigation } from "@/testing/renderNavigation";
import type { ScreenName } from "../useTovoNavigation";
import { dismissListener } from "./dismissListener";
import { registerStackScreens } from "./registry";

let app: Awaited<ReturnType<typeof renderNavigation>>;
beforeEach(async () => {
  app = await renderNavigation();
});

const go = (name: ScreenName, params?: object) => act(async () => app.navigation.navigate(name, params));
const back = () => act(async () => app.navigation.goBack());
const rootState = () => app.navigation.getState() as NavigationState;
const path = () => focusedRoutes(rootState()).map(({ name }) => name);
/** The screens of the stack on top, the lowest first. */
const stack = () =>
  focusedRoutes(rootState())
    .at(-2)
    ?.state?.routes.map(({ name }) => name);

test("an order in a tab that was never open lies above that tab's list", async () => {
  await go("Orders", { screen: "OrderManagement", params: { orderId: "1" } });
  expect(stack()).toEqual(["Orders.Index", "OrderManagement"]);
  await go("App", { screen: "Orders", params: { screen: "Orders.Index" } });
  expect(stack()).toEqual(["Orders.Index"]);
});

test("a modal closes over the page below, and leads back into the same tabs", async () => {
  await go("Product.Details", { productId: "1" });
  await go("Modals", { screen: "ReviewLineItem", params: { lineItemId: "1" } });
  expect(path()).toEqual(["Modals", "ReviewLineItem"]);
  await back();
  expect(path()).toEqual(["App", "Home", "Product.Details"]);

  await go("Modals", { screen: "StorefrontWebview" });
  await go("Orders");
  expect(path()).toEqual(["App", "Orders", "Orders.Index"]);
  expect(rootState().routes).toHaveLength(1);
  await go("Home");
  expect(path()).toEqual(["App", "Home", "Product.Details"]);
});

test("another product opens a new page, and push repeats even the same one", async () => {
  await go("Product.Details", { productId: "1" });
  await go("Product.Details", { productId: "2" });
  await go("Product.Details", { productId: "2", variantId: "3" });
  expect(stack()).toEqual(["Home.Index", "Product.Details", "Product.Details"]);
  await act(async () => app.navigation.push("Product.Details", { productId: "1" }));
  expect(stack()).toEqual(["Home.Index", "Product.Details", "Product.Details", "Product.Details"]);
});

test("screens opened in the checkout close over it", async () => {
  await go("Checkout", { screen: "ReviewAndPay" });
  await go("Account.About");
  expect(path()).toEqual(["Checkout", "Account.About"]);
  await back();
  expect(path()).toEqual(["Checkout", "ReviewAndPay"]);
});

test("a dismiss listener hears of a pop, not of a reset", async () => {
  const onDismiss = jest.fn();
  registerStackScreens(
    screens.map((each) =>
      each.name === "Delivery" ? { ...each, listeners: dismissListener(onDismiss) } : each,
    ),
  );
  app = await renderNavigation();
  await go("Delivery");
  await act(async () => app.navigation.pop());
  await go("Delivery");
  await go("Product.Details");
  await act(async () => app.navigation.pop(2));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  await go("Delivery");
  await act(async () => app.navigation.replace("Product.Details"));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test("a stack over the tabs is known by its name and its screens", async () => {
  const reach = (screenName: string) => {
    const { page } = app;
    return [
      page.canNavigateToTargetScreenFromCurrentStack({ navigationState: rootState(), screenName }),
      page.getCurrentStackName(rootState()),
    ];
  };
  expect(reach("Shops.Boosted")).toEqual([false, undefined]);
  await go("TovoCash");
  expect(reach("Shops.Boosted")).toEqual([true, "TovoCash"]);
  await go("Checkout", { screen: "CheckoutOnboarding", params: { screen: "CheckoutPhoneNumber" } });
  expect(reach("Shops.Boosted")).toEqual([false, "CheckoutOnboarding"]);
});

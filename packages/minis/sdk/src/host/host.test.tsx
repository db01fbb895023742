import type { TovoActions } from "@app/minis-platform";
import { NavigationContext } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { renderHook, screen } from "@testing-library/react-native";
import { useEffect, useState } from "react";
import { Text } from "react-native";
import { renderMini } from "@/testing/renderMini";
import { TovoActionsProvider, useTovoActions } from "./TovoActionsProvider";
import { useCloseMini } from "./useCloseMini";
import { useDeeplink } from "./useDeeplink";
import { useFollowLink } from "./useFollowLink";
import { useHandleAction } from "./useHandleAction";
import { useSavedProductsActions } from "./useSavedProductsActions";

/** Draws a component that calls the hook, and gives what the hook gave. */
async function renderInMini<Result>(useIt: () => Result, options?: Parameters<typeof renderMini>[1]) {
  let result: Result | undefined;
  function Caller() {
    result = useIt();
    return null;
  }
  const { calls } = await renderMini(
    <NavigationContext value={{ getState: () => ({ index: 1, routes: [{}, { name: "Board" }] }) } as never}>
      <Caller />
    </NavigationContext>,
    options,
  );
  return { result: result as Result, calls };
}

test("saving a product is reported, and gives what the app answers", async () => {
  const product = { rezeId: "r", productId: "p", productVariantId: "v" };
  const { result, calls } = await renderInMini(useSavedProductsActions);
  expect(await result.saveProduct(product)).toBeNull();
  expect(calls).toEqual([
    {
      action: "reportInteraction",
      parameters: { pageValue: "Board", interactionType: "product_saved", interactionValue: "p" },
    },
    { action: "favorite", parameters: product },
  ]);
});

test("a refused action rejects with the app's own error, and was reported all the same", async () => {
  const error = { message: "Not now" };
  const actions = { closeMini: async () => ({ ok: false, error }) as const };
  const { result, calls } = await renderInMini(useCloseMini, { actions });
  await expect(result.closeMini()).rejects.toBe(error);
  expect(calls.map(({ action }) => action)).toEqual(["reportInteraction", "closeMini"]);
});

test("an action that the app lacks says which", async () => {
  const { result } = await renderHook(() => useHandleAction(useTovoActions().getOrders), {
    wrapper: ({ children }) => (
      <TovoActionsProvider value={{ reportInteraction: jest.fn() } as unknown as TovoActions}>
        {children}
      </TovoActionsProvider>
    ),
  });
  await expect(result.current()).rejects.toThrow("getOrders(): This app has no such action");
});

test.each([
  [undefined, {}],
  [
    "https://app.example/mini/board?public_id=a%2Fb&from=feed+1#top",
    { path: "/mini/board", queryParams: { public_id: "a/b", from: "feed 1" }, hash: "#top" },
  ],
  ["/board?x=1", { path: "/board", queryParams: { x: "1" }, hash: "" }],
])("a mini opened with %s", async (initialUrl, expected) => {
  const { result } = await renderInMini(useDeeplink, { initialUrl });
  expect({ ...result, queryParams: result.queryParams && { ...result.queryParams } }).toEqual({
    queryParams: undefined,
    ...expected,
  });
});

test("a link is followed by a mini whose first screen comes late", async () => {
  const Stack = createNativeStackNavigator();
  function Home({ navigation }: { navigation: { navigate: (name: string) => void } }) {
    useFollowLink(useDeeplink().queryParams, () => navigation.navigate("Shared"));
    return <Text>Home</Text>;
  }
  function LateMini() {
    const [isLoaded, setLoaded] = useState(false);
    useEffect(() => setLoaded(true), []);
    return isLoaded ? (
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home as never} />
        <Stack.Screen name="Shared">{() => <Text>What a friend shared</Text>}</Stack.Screen>
      </Stack.Navigator>
    ) : null;
  }
  await renderMini(<LateMini />, { initialUrl: "https://tovo.example/mini/sample?public_id=7" });
  await screen.findByText("What a friend shared");
});

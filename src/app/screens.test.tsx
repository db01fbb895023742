import { act, waitFor } from "@testing-library/react-native";
import "@/app/linkFeatures";
import { useAppState } from "@/navigation/underCart/appState";
import { state } from "@/observability/instrumentation/observability";
import { renderNavigation } from "@/testing/renderNavigation";

let cart: ReturnType<typeof useAppState>;
function Cart() {
  cart = useAppState();
  return null;
}

test("metrics and crash reports name the screen that the user sees, not the one below it", async () => {
  const { navigation } = await renderNavigation();
  const externalUrl = "https://returns.example";
  const opened = {
    "Account.Login": {},
    AutoCompleteAddress: { initialText: "Main", countryCode: "US" },
    RequestExternalReturn: { externalUrl },
    RezeVideo: {},
    "Store.Menu": { rezeId: "1" },
    "Support.Chat": {},
    TovoCashCollect: { voucherCode: "V" },
    TovoCashRewardVoucherCampaignCollect: { campaignHandle: "spring" },
  };
  const named: unknown[] = [];
  for (const [screen, params] of Object.entries(opened)) {
    await act(async () => navigation.navigate("Home", { screen, params }));
    named.push(state.attributes.value.screen);
  }
  expect(named).toEqual(Object.keys(opened));
});

test("so they do for the cart, whenever it is opened, and for the page once it has closed", async () => {
  await renderNavigation(<Cart />);
  const isNamed = (name: string) => waitFor(() => expect(state.attributes.value.screen).toBe(name));
  for (const _time of ["first", "second"]) {
    await isNamed("Home.Index");
    await act(async () => cart.openUnderCart());
    await isNamed("Cart.Index");
    await act(async () => cart.closeUnderCart());
  }
  await isNamed("Home.Index");
});

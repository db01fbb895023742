import { act } from "@testing-library/react-native";
import "@/app/linkFeatures";
import { state } from "@/observability/instrumentation/observability";
import { renderNavigation } from "@/testing/renderNavigation";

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

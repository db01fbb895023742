import { act, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { useUrlNavigation } from "@/navigation/links/router/useUrlNavigation";
import { getPreviewHeader } from "@/network/links/previewHeader";
import { renderNavigation } from "@/testing/renderNavigation";

let open: ReturnType<typeof useUrlNavigation>;
function Router() {
  open = useUrlNavigation();
  return null;
}

const LINK = "tovoapp://preview?feeds[home]=showcase&shopping_events[]=summer&color=red";

test.each([
  ["staff", [FeatureFlag.InternalTools], { feeds: { home: "showcase" }, shopping_events: "summer" }],
  ["shoppers", [], null],
])("a preview link leads %s home, and only staff to a preview", async (_who, features, preview) => {
  setPersistedState("previewHeader", null);
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  // What home asks with when it hears of the preview.
  const sent = jest.fn();
  const stop = observeEventBus(["feed_dev_server_action"], () => void getPreviewHeader().then(sent));
  const { navigation } = await renderNavigation(<Router />);
  await act(getPreviewHeader);
  await act(() => navigation.navigate("Account"));

  await act(() => open({ url: LINK }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Index"));
  expect(await getPersistedState("previewHeader")).toEqual(preview);
  await waitFor(() => expect(sent.mock.calls).toEqual(preview ? [[JSON.stringify(preview)]] : []));
  stop();
});

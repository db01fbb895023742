/*
 * Opens preview links in the whole navigation tree and checks the stored header, the page arrived
 * at and the header that the event's listeners would send. The flags and the stored header outlive
 * a render, so the tests set the ones that they depend on before they start. Each listener is
 * stopped at the end, or it would go on reacting to later tests.
 */
import { act, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { openUrl, urlNavigationFunction } from "@/navigation/links/openUrl";
import { useUrlNavigation } from "@/navigation/links/router/useUrlNavigation";
import { getPreviewHeader } from "@/network/links/previewHeader";
import { keyValueStore } from "@/platform/keyValueStore";
import { renderNavigation } from "@/testing/renderNavigation";
import { clearStoredEntries, removeStoredEntry } from "../staff/storedEntries";

function Router() {
  // `openUrl` is called outside of any component here, so the function from the hook is handed
  // over while this one renders.
  urlNavigationFunction.navigate = useUrlNavigation();
  return null;
}

/**
 * The brackets become structure: `feeds[home]` a nested field, `shopping_events[]` a list. The
 * expected header has no `color`.
 */
const LINK = "tovoapp://preview?feeds[home]=showcase&shopping_events[]=summer&color=red";

test.each([
  ["staff", [FeatureFlag.InternalTools], { feeds: { home: "showcase" }, shopping_events: ["summer"] }],
  ["shoppers", [], null],
])("a preview link leads %s home, and only staff to a preview", async (_who, features, preview) => {
  setPersistedState("previewHeader", null);
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  // What home asks with when it hears of the preview.
  const sent = jest.fn();
  const stop = observeEventBus(["feed_dev_server_action"], () => void getPreviewHeader().then(sent));
  const { navigation } = await renderNavigation(<Router />);
  // Reads the header before the link is opened, so that an outdated cached value would show up in
  // what is sent afterwards.
  await act(getPreviewHeader);
  // Leaves home first, or arriving there would prove nothing.
  await act(() => navigation.navigate("Account"));

  await act(() => openUrl({ url: LINK }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Index"));
  expect(await getPersistedState("previewHeader")).toEqual(preview);
  await waitFor(() => expect(sent.mock.calls).toEqual(preview ? [[JSON.stringify(preview)]] : []));
  stop();
});

test("a preview link goes on to the page that it names, with home beneath", async () => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features: [FeatureFlag.InternalTools] };
  const { navigation } = await renderNavigation(<Router />);
  await act(() => openUrl({ url: `${LINK}&redirect_url=tovoapp%3A%2F%2Fnotifications` }));
  // The screen goes home at once and opens the redirect 100 ms later, hence the wait.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe("Home.Notifications"));
  await act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe("Home.Index");
});

test.each([
  ["its entry", () => removeStoredEntry("previewHeader")],
  ["all that is stored", clearStoredEntries],
])("home asks again, without the preview, once %s is deleted", async (_what, remove) => {
  setPersistedState("previewHeader", { feeds: { home: "showcase" } });
  // The write reaches the store some time after the call returns. Without this wait the removal
  // could run before there is an entry.
  await waitFor(async () => expect(await keyValueStore.getAllKeys()).toContain("previewHeader"));
  await getPreviewHeader();
  const sent = jest.fn();
  const stop = observeEventBus(["feed_dev_server_action"], () => void getPreviewHeader().then(sent));
  await remove();
  // One event, and a header of `undefined` rather than the one read before the removal.
  await waitFor(() => expect(sent.mock.calls).toEqual([[undefined]]));
  stop();
});

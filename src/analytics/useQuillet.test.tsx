import { renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { CurrentPageContext, DEFAULT_CURRENT_PAGE_CONTEXT } from "@/core/currentPage/context";
import { keyValueStore } from "@/platform/keyValueStore";
import { PageType } from "./vocabulary";

// The start-up waits until the store answers.
let openStore = () => {};
const storeOpened = new Promise<null>((resolve) => {
  openStore = () => resolve(null);
});
jest.spyOn(keyValueStore, "getItem").mockReturnValue(storeOpened);

// Development builds send nothing. The flavour is read when the modules load.
process.env.EXPO_PUBLIC_FLAVOUR = "Green";
const { useQuillet } = require("./useQuillet") as typeof import("./useQuillet");
const { analyticsSharedPayload } =
  require("./payload/sharedPayload") as typeof import("./payload/sharedPayload");
const { quilletBatchFlush } =
  require("./quillet/pipeline/producer") as typeof import("./quillet/pipeline/producer");

let pageType: PageType;
const page = {
  ...DEFAULT_CURRENT_PAGE_CONTEXT,
  getPageType: () => pageType,
  getPageViewUuid: () => "view-1",
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <CurrentPageContext value={page}>{children}</CurrentPageContext>
);

test("events keep the page they were reported on, also those from before the start-up", async () => {
  const sent = jest.spyOn(globalThis, "fetch").mockResolvedValue({
    ok: true,
    status: 200,
    json: async () => ({}),
  } as Response);
  const { result } = await renderHook(useQuillet, { wrapper });
  const { reportEvent } = result.current;

  pageType = PageType.Store;
  reportEvent({ type: "user_activity", activityTransition: "app_launch" });
  pageType = PageType.Product;
  openStore();
  await analyticsSharedPayload.prepare;
  await new Promise(setImmediate);

  analyticsSharedPayload.setUser({ userId: 42, email: "ada@example.com" });
  reportEvent({ type: "client_follow", action: "follow", pageType: undefined });
  reportEvent({ type: "client_follow", action: "follow", pageType: PageType.Agent });
  reportEvent({ type: "client_folow" } as never);
  quilletBatchFlush();
  await waitFor(() => expect(sent).toHaveBeenCalled());

  const { events } = JSON.parse(String(sent.mock.calls[0]?.[1]?.body));
  expect(events).toMatchObject([
    { schemaId: "user_activity/1.0", payload: { pageType: "store", activityTransition: "app_launch" } },
    { schemaId: "client_follow/1.0", payload: { pageType: "product", pageViewUuid: "view-1", userId: 42 } },
    { schemaId: "client_follow/1.0", payload: { pageType: "agent", deviceId: expect.any(String) } },
  ]);
  expect(events).toHaveLength(3);
  expect(JSON.stringify(events)).not.toContain("ada@");
});

import { fireEvent, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import "@/app/miniBlocks";
import { PageType } from "@/core/currentPage/pageType";
import { MinisExtensionsSection } from "@/features/store/sections/MinisExtensionsSection";
import { setRemoteMiniAppParamsCache } from "@/shop/minis/remoteMini";
import { renderApp } from "@/testing/renderApp";
import { DevelopmentExtensionAndroidWarning } from "./DevelopmentExtensionAndroidWarning";
import { getEntityId } from "./getEntityId";

// Whether this is a developer's phone depends on its build.
jest.mock("@/shop/minis/developerMode", () => ({
  ...jest.requireActual("@/shop/minis/developerMode"),
  useMinisDevModeStatus: () => "enabled",
}));

test.each([
  ["420", 420],
  ["", 300],
])("on Android a block's height can be changed: “%s”", async (text, height) => {
  jest.replaceProperty(Platform, "OS", "android");
  const onExtensionHeightChange = jest.fn();
  await renderApp(
    <DevelopmentExtensionAndroidWarning {...{ extensionHeight: 300, onExtensionHeightChange }} />,
  );
  await fireEvent.press(screen.getByText(/^⚠️ Extensions have a fixed height/));
  await fireEvent.changeText(await screen.findByDisplayValue("300"), text);
  await fireEvent.press(screen.getByRole("button", { name: "Dismiss" }));
  expect(onExtensionHeightChange.mock.calls).toEqual([[height]]);
  jest.restoreAllMocks();
});

test.each([
  ["tovo.product.block.render", "gid://corvane/Product/1"],
  ["tovo.order-management.visit-reze.render-after", "gid://corvane/Order/2"],
  ["tovo.store.block.render", "gid://corvane/Reze/3"],
  ["tovo.future.block.render", undefined],
])("the server is asked about what the page of %s shows", (extensionTarget, entityId) => {
  expect(getEntityId({ extensionTarget, productId: "1", orderId: "2", rezeId: "3" })).toBe(entityId);
  expect(getEntityId({ extensionTarget })).toBeUndefined();
});

test("a developer's block stands on a store's page where no published mini has any", async () => {
  const target = "tovo.store.block.render";
  setRemoteMiniAppParamsCache({
    handle: "test-mini",
    bundleUrl: "http://localhost:8081/a",
    rnVersion: "0.8",
    extensionTargets: [target],
    extensionInputQueryUrlPrefix: "http://localhost:8081/inputs",
  });
  const refused = {
    __typename: "MiniExtension",
    mini: { __typename: "Mini", id: "1", handle: "test-mini" },
    target,
    data: null,
    errors: [{ __typename: "MiniExtensionError", message: "No such field" }],
  };
  await renderApp(
    <MinisExtensionsSection
      section={{ __typename: "MinisExtensionsSection", id: "s", gid: null, layout: null }}
      sectionYPosition={0}
      pageData={{ pageViewUuid: "", pageType: PageType.Store, rezeId: "5", rezeCorvaneId: "7" }}
    />,
    {
      network: {
        MinisExtensions: { minisExtensions: [] },
        [`/inputs/${target}`]: () => new Response("{ colour }"),
        MinisDevelopedExtensions: {
          minisExtensionsV2: { __typename: "MinisExtensionsV2", inputs: [refused], debugDetails: [] },
        },
      },
    },
  );
  await screen.findByText("No such field");
});

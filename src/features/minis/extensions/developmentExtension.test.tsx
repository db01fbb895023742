import { fireEvent, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { DevelopmentExtensionAndroidWarning } from "./DevelopmentExtensionAndroidWarning";
import { getEntityId } from "./getEntityId";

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

import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import { Alert, AppState, Linking } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderLegacyMini } from "@/testing/renderMini";
import { Render } from "./Render";

const data = (mode: string | undefined, returns?: string) => ({
  reze: { integrationMode: mode ? { value: mode } : null, mycorvaneDomain: { host: "lanterns.example" } },
  order: {
    id: "gid://corvane/Order/21",
    email: "sam+shoes@mail.example",
    returns: returns ? { value: returns } : null,
  },
});

test.each([
  ["BUTTON", undefined, "Start a return"],
  ["BUTTON", "{}", "Start a return"],
  ["BUTTON", "null", "Start a return"],
  ["BUTTON", '{"1":"OPEN"}', "Manage returns"],
  ["NATIVE", undefined, undefined],
  [undefined, undefined, undefined],
])("in the mode %s with the returns %s there is the button %s", async (mode, returns, text) => {
  await renderLegacyMini(<Render extensionData={data(mode, returns)} />);
  expect(screen.queryByRole("button")?.props.accessibilityLabel).toBe(text);
});

test("the portal gets the shopper's address as it is, and whoever comes back sees what has changed", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  const listen = jest.spyOn(AppState, "addEventListener");
  const { calls } = await renderLegacyMini(<Render extensionData={data("BUTTON")} />);
  await userEvent.press(screen.getByRole("button"));
  const { pathname, searchParams } = new URL(String(openURL.mock.lastCall?.[0]));
  expect([pathname, ...searchParams.values()]).toEqual([
    "/mallesk/api/tovomini/start",
    "lanterns.example",
    "gid://corvane/Order/21",
    "sam+shoes@mail.example",
  ]);

  const asked = () => calls.filter(({ action }) => action === "refetchExtensionData").length;
  expect(asked()).toBe(0);
  await act(async () => {
    for (const [event, hear] of listen.mock.calls) if (event === "change") hear("active");
  });
  expect(asked()).toBe(1);
  await act(async () => produceEventBusEvent("mini_app_closed"));
  expect(asked()).toBe(2);
});

test("whoever has no browser is told", async () => {
  jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("No Activity found"));
  jest.spyOn(console, "warn").mockImplementation();
  const alert = jest.spyOn(Alert, "alert").mockImplementation();
  await renderLegacyMini(<Render extensionData={data("BUTTON")} />);
  await userEvent.press(screen.getByRole("button"));
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toMatch(/^Don't know how to open this URL: http/));
});

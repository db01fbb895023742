import { PARTNERS } from "@app/minis-platform/partners";
import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { type Ref, useImperativeHandle } from "react";
import { View } from "react-native";
import * as webView from "react-native-webview";
import { produceEventBusEvent } from "@/core/eventBus";
import { filePart, pickPhotos } from "@/platform/imagePicker";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import type { ToWebviewMessage } from "./messages";
import { Render } from "./Render";
import type { CallbackId } from "./tree/session";

jest.mock("@/platform/imagePicker");

/** What the phone tells of the partner's page. */
interface PageEvents {
  onMessage: (event: object) => void;
  onError: (event: object) => void;
  onHttpError: (event: object) => void;
  onContentProcessDidTerminate: () => void;
}
let events: PageEvents;
/** What the page gets, a list for each time. */
let batches: ToWebviewMessage[][];
// biome-ignore lint/suspicious/noExplicitAny: each callback gets something else.
const heard = (): { id: CallbackId; arg?: any }[] =>
  batches.flat().flatMap((message) => (message.type === "callback" ? message : []));

beforeEach(() => {
  batches = [];
  jest.spyOn(webView, "WebView").mockImplementation((({
    ref,
    ...given
  }: PageEvents & { ref: Ref<object> }) => {
    events = given;
    useImperativeHandle(ref, () => ({
      injectJavaScript: (script: string) =>
        batches.push(JSON.parse(/^handleMessages\((.*)\)\ntrue;$/s.exec(script)?.[1] ?? "")),
    }));
    return <View />;
  }) as never);
});

async function say(message: unknown, url = `${PARTNERS.sarnet}/`) {
  await act(async () => events.onMessage({ nativeEvent: { data: JSON.stringify(message), url } }));
}
const draw = (...children: object[]) =>
  say({ type: "ui", element: { type: "Box", id: "root", props: {}, children } });
const text = (content: string) => ({
  type: "Text",
  id: content,
  children: [{ type: "text", props: { text: content } }],
});
const button = (label: string) => ({
  type: "Button",
  id: label,
  props: { text: label, onPress: `press ${label}` },
});

const open = (options: Parameters<typeof renderLegacyMini>[1] = {}) =>
  renderLegacyMini(<App />, { handle: "sarnet", ...options });

test("the page is told what to draw for, draws, and hears of presses", async () => {
  await open();
  await say({ type: "init" });
  await waitFor(() => expect(batches).toHaveLength(2));
  const render = { type: "render", appId: "sarnet", environment: "production", stack: 0 };
  expect(batches).toEqual([[render], [render]]);

  await draw(text("Two pairs of boots"), button("Continue"));
  await userEvent.press(screen.getByRole("button", { name: "Continue" }));
  await waitFor(() => expect(heard()).toEqual([{ type: "callback", id: "press Continue" }]));

  await say({ type: "ui", element: text("From elsewhere") }, "https://evil.example/");
  await act(async () => events.onMessage({ nativeEvent: { data: "{", url: `${PARTNERS.sarnet}/` } }));
  await say({ type: "navigate" });
  screen.getByText("Two pairs of boots");

  jest.spyOn(console, "error").mockImplementation();
  await say({ type: "callback", callbackId: "proxy-native-linking" });
  screen.getByText("Two pairs of boots");
  await expect(draw({ type: "constructor", id: 0 })).rejects.toThrow("Unknown element type: constructor");
});

test("a press never overtakes what was typed, and an older answer never takes it back", async () => {
  await open();
  const field = (value: string, version: number) =>
    draw(
      { type: "TextField", id: "comment", props: { label: "Why?", value, version, onChangeText: "typed" } },
      button("Continue"),
    );
  await field("", 0);
  const type = (typed: string) => fireEvent.changeText(screen.getByLabelText("Why?"), typed);
  await type("N");
  await type("No");
  await fireEvent.press(screen.getByRole("button", { name: "Continue" }));
  await waitFor(() => expect(heard()).toHaveLength(2));
  expect(heard()).toMatchObject([{ id: "typed", arg: { text: "No", version: 2 } }, { id: "press Continue" }]);

  await field("N", 1);
  expect(screen.getByLabelText("Why?").props.value).toBe("No");
  await field("NO", 2);
  expect(screen.getByLabelText("Why?").props.value).toBe("NO");

  await type("NOT");
  await draw(button("Continue"));
  await waitFor(() =>
    expect(heard().at(-1)).toMatchObject({ id: "typed", arg: { text: "NOT", version: 3 } }),
  );

  // Opened again, after a text that came as one change.
  await field("Why", 1);
  await type("Why?");
  expect(screen.getByLabelText("Why?").props.value).toBe("Why?");
});

const failure = /^Something went wrong on our end/;

test.each<[string, boolean, () => void]>([
  [
    "doesn't load",
    true,
    () => events.onError({ preventDefault() {}, nativeEvent: { description: "offline" } }),
  ],
  ["is refused", true, () => events.onHttpError({ nativeEvent: { statusCode: 503 } })],
  ["says nothing for long", true, () => jest.advanceTimersByTime(20_000)],
])("a page that %s is told of, but never over what is drawn", async (_, __, happen) => {
  jest.useFakeTimers();
  await open();
  expect(screen.queryByText(failure)).toBeNull();
  await act(async () => happen());
  screen.getByText(failure);
  await draw(text("Late, but there"));
  await act(async () => happen());
  screen.getByText("Late, but there");
  expect(screen.queryByText(failure)).toBeNull();
  // Nobody answers its presses any more.
  await act(async () => events.onContentProcessDidTerminate());
  screen.getByText(failure);
  expect(screen.queryByText("Late, but there")).toBeNull();
  jest.useRealTimers();
});

test("what the page has drawn for the app stands until it is gone, and a screen is steered", async () => {
  await open();
  const navigator = {
    type: "Stack.Navigator",
    id: "stack",
    props: { $stack: 0 },
    children: ["Items", "Reason"].map((name) => ({
      type: "Stack.Screen",
      id: name,
      props: { name, component: `draw ${name}` },
    })),
  };
  const container = { type: "NavigationContainer", id: "screens", children: [navigator] };
  await draw(container);
  await waitFor(() => expect(heard()).toHaveLength(2));
  const { id, arg: shown } = heard()[1]?.arg ?? {};
  expect(heard()).toMatchObject([
    { id: "draw Items", arg: { id, elementId: "stack", type: "set", arg: { route: { name: "Items" } } } },
    { id: "draw Items", arg: { id, type: "set", arg: { navigation: shown.navigation } } },
  ]);
  await draw(container, { type: "dynamic", id, children: [text("Boots, size 8")] });
  screen.getByText("Boots, size 8");

  await say({ type: "callback", callbackId: shown.navigation, arg: { type: "push", name: "Reason" } });
  await waitFor(() => expect(heard().at(-1)).toMatchObject({ id: "draw Reason" }));
  await draw();
  await waitFor(() => expect(heard().at(-1)).toMatchObject({ arg: { type: "remove" } }));
});

test("photos that don't arrive are told to the shopper, and a closed mini answers no later page", async () => {
  const photo = { path: "file:///boot.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3 };
  jest.mocked(pickPhotos).mockResolvedValue([photo, photo]);
  jest.mocked(filePart).mockResolvedValue(new Blob(["photo"]));
  let uploads = 0;
  let finish = () => {};
  const network = {
    "/sarnet/widgets/my%20returns/upload-mini": async () => {
      uploads += 1;
      if (uploads === 1) return new Response("Too large", { status: 413 });
      if (uploads > 2) await new Promise<void>((resolve) => (finish = resolve));
      return { url: `${PARTNERS.sarnet}/photos/${uploads}` };
    },
  };
  const { calls, unmount } = await open({ network });
  const arg = {
    method: "openPicker",
    callbackId: 1,
    args: { options: { multiple: true }, widgetId: "my returns", url: PARTNERS.sarnet },
  };
  const pick = () => say({ type: "callback", callbackId: "proxy-native-image-picker", arg });
  await pick();
  await waitFor(() => expect(heard()).toHaveLength(1));
  expect(heard()).toMatchObject([
    { id: 1, arg: { type: "success", success: [`${PARTNERS.sarnet}/photos/2`] } },
  ]);
  expect(calls).toMatchObject([
    { action: "getDeeplinkPaths" },
    { action: "showErrorToast", parameters: { message: "A photo couldn’t be sent. Please try again." } },
  ]);

  await pick();
  await unmount();
  await open({ network });
  finish();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(heard()).toHaveLength(1);
});

test("the page asks for storage, actions and what the app knows", async () => {
  const { calls } = await open({ extensionData: { order: { id: "7" } } });
  const hook = (type: string) => ({ id: type, type, arg: type });
  await say({
    type: "ui",
    element: {
      type: "fragment",
      id: "root",
      hooks: ["useMinisParams", "useAsyncStorage", "useTovoActions"].map(hook),
      children: [text("Ready")],
    },
  });
  await waitFor(() => expect(heard()).toHaveLength(3));
  const executeOf = (id: string) => heard().find((message) => message.id === id)?.arg.execute;
  expect(heard()).toMatchObject([
    { arg: { miniAppID: "sarnet", extensionData: { order: { id: "7" } } } },
    {},
    {},
  ]);

  const ask = async (binding: string, request: object) => {
    batches = [...batches.slice(0, 3)];
    const count = heard().length;
    await say({ type: "callback", callbackId: executeOf(binding), arg: { ...request, callback: "answer" } });
    await waitFor(() => expect(heard().length).toBeGreaterThan(count));
    return heard().at(-1)?.arg;
  };
  expect(await ask("useAsyncStorage", { method: "setItem", key: "", value: "x" })).toMatchObject({
    type: "error",
  });
  await ask("useAsyncStorage", { method: "setItem", key: "draft", value: "x" });
  expect(await ask("useAsyncStorage", { method: "getAllKeys" })).toEqual({
    type: "success",
    success: ["draft"],
  });
  await ask("useTovoActions", { method: "closeMini" });
  expect(calls.at(-1)).toMatchObject({ action: "closeMini" });
});

test.each([
  [null, "Start a return", { fromButton: true }],
  ["", "Start a return", { fromButton: true }],
  ["7,8", "Manage returns", { fromButton: true, returnIds: ["7", "8"] }],
])("the order's button with the returns %j", async (value, label, parameters) => {
  const { calls } = await renderLegacyMini(<Render extensionData={{ order: { returns: { value } } }} />);
  await userEvent.press(screen.getByRole("button", { name: label }));
  expect(calls.at(-1)).toEqual({ action: "openMiniViewer", parameters });
  await act(async () => produceEventBusEvent("mini_app_closed"));
  expect(calls.at(-1)?.action).toBe("refetchExtensionData");
});

import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { sleep } from "@/core/lib/sleep";
import { keyValueStore } from "@/platform/keyValueStore";
import { dismissAllModals } from "@/shared/components/modal/modalStack";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { renderApp } from "@/testing/renderApp";
import { miniLoaders } from "../catalogue";
import { MiniAppContextProvider } from "../MiniAppContextProvider";
import type { Gated, GatedMini } from "./gateActions";
import { useGatedActions } from "./useGatedActions";

const operations = {
  addToCart: ({ productId }: { productId: string }) => productId,
  getOrders: async (_options?: object) => ["order"],
  getCurrentUser: () => "Ada",
  getTovoAppInformation: () => "1.0",
  setSecret(_: { value: string }): void {
    throw new Error("The phone is locked");
  },
  closeMini(_press?: object): void {
    throw new Error("It is closed already");
  },
};

let actions: Gated<typeof operations>;
let isReady = false;
function Mini({ block }: { block?: GatedMini }) {
  actions = useGatedActions(operations, block);
  isReady = !useMiniAppContext().isLoading;
  return null;
}

const planner = { ViewerRoot: () => () => null, manifest: async () => ({ manifest: { handle: "planner" } }) };
Object.assign(miniLoaders, { planner });

interface Opened {
  id?: string;
  bundleUrl?: string;
  granted?: string[];
  encodedDevParams?: string;
  block?: GatedMini;
}

async function open({ id = "quiz", bundleUrl, granted = [], encodedDevParams, block }: Opened) {
  await cleanup();
  isReady = false;
  const grantedScopesV2 = granted.map((name) => ({ __typename: "MiniScope", name }));
  const mini = {
    __typename: "Mini",
    id,
    uuid: `${id}-uuid`,
    handle: id,
    name: "Quiz",
    bundleUrl,
    grantedScopesV2,
  };
  await renderApp(
    <MiniAppContextProvider id={id} encodedDevParams={encodedDevParams}>
      <Mini block={block} />
    </MiniAppContextProvider>,
    { network: { MiniInfo: { mini } } },
  );
  await waitFor(() => expect(isReady).toBe(true));
}

const bundleUrl = "https://minis.example/quiz.zip";
const fromDeveloper = (scopes: string[]) => ({ encodedDevParams: btoa(JSON.stringify({ scopes })) });
const consent = "@tovo-minis-consent/planner-uuid/orders-approval";

beforeEach(() => keyValueStore.removeItem(consent));

test.each<[string, Opened, string | undefined]>([
  ["comes with the app", { id: "planner" }, undefined],
  ["is a web page with the right", { bundleUrl, granted: ["USER_SETTINGS_READ"] }, undefined],
  ["the server has taken back", {}, "Cannot call GET_CURRENT_USER. user_settings:read scope not granted."],
  [
    "is a web page without it",
    { bundleUrl, granted: ["PROFILE"] },
    "Cannot call GET_CURRENT_USER. user_settings:read scope not granted.",
  ],
  ["is a developer's, with the right", fromDeveloper(["user_settings:read"]), undefined],
  [
    "is a developer's, without it",
    fromDeveloper([]),
    "Cannot call GET_CURRENT_USER. Please ensure you added the user_settings:read scope to the manifest and restart the dev server.",
  ],
  ["draws a block above a web page", { bundleUrl, block: { handle: "planner" } }, undefined],
])("who the user is, for a mini that %s", async (_, opened, message) => {
  await open(opened);
  expect(await actions.getCurrentUser()).toEqual(
    message
      ? {
          ok: false,
          error: {
            name: "MinisMiddlewareError",
            message,
            code: "PERMISSION_DENIED",
            middleware: "ConsentMiddleware",
          },
        }
      : { ok: true, data: "Ada" },
  );
  expect(await actions.addToCart({ productId: "7" })).toEqual({ ok: true, data: "7" });
});

test("before a mini reads orders, the user is asked once for all who wait, and again after a no", async () => {
  await open({ id: "planner", bundleUrl, granted: ["ORDERS"] });
  const answer = async (close: () => void) => {
    const calls = [actions.getOrders(), actions.getOrders({ skip: { permissions: true } })];
    await act(() => sleep(0));
    expect(await screen.findAllByText("Let Quiz read your orders?")).toHaveLength(1);
    await act(close);
    return (await Promise.all(calls)).map(({ ok }) => ok);
  };
  const press = (button: string) => () => fireEvent.press(screen.getByText(button));
  expect(await answer(press("Don’t allow"))).toEqual([false, false]);
  // As a push does that comes meanwhile.
  expect(await answer(dismissAllModals)).toEqual([false, false]);
  expect(await answer(press("Allow"))).toEqual([true, true]);
  expect(await actions.getOrders()).toEqual({ ok: true, data: ["order"] });
});

test.each([
  ["29 days ago", Date.now() - 29 * 86_400_000, false],
  ["30 days ago", Date.now() - 30 * 86_400_000, true],
  ["at no readable time", "yes", true],
])("an approval from %s", async (_, stored, isAsked) => {
  await open({ id: "planner" });
  await keyValueStore.setItem(consent, String(stored));
  const call = actions.getOrders();
  await act(() => sleep(0));
  if (isAsked) await act(() => fireEvent.press(screen.getByText("Allow")));
  expect(await call).toEqual({ ok: true, data: ["order"] });
  expect((await keyValueStore.getItem(consent)) === String(stored)).toBe(!isAsked);
});

test("only a developer's mini is stopped when it asks too often", async () => {
  const calls = () => Promise.all(Array.from({ length: 11 }, () => actions.getTovoAppInformation()));
  await open({ bundleUrl });
  expect((await calls()).every(({ ok }) => ok)).toBe(true);
  await open(fromDeveloper([]));
  const results = await calls();
  expect(results.filter(({ ok }) => ok)).toHaveLength(10);
  expect(results.at(-1)?.error).toMatchObject({
    code: "RATE_LIMIT_EXCEEDED",
    message: "Rate limit exceeded for action GET_TOVO_APP_INFORMATION. Max 10 calls per 60000ms",
  });
});

test("a failure is an answer, and the console shows neither secrets nor breaks on a press", async () => {
  const console = jest.spyOn(global.console, "error").mockImplementation();
  await open({});
  const press: { target?: object } = {};
  press.target = press;
  expect(await actions.setSecret({ value: "open sesame" })).toMatchObject({
    ok: false,
    error: new Error("The phone is locked"),
  });
  expect(await actions.closeMini(press)).toMatchObject({ ok: false });
  expect(console).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(console.mock.calls)).not.toContain("sesame");
  console.mockRestore();
});

/*
 * Runs the whole mini through signing in, being refused, an ended connection, failed loading and
 * signing out. A mocked web page hands its props to the tests, which then play Spotify by
 * reporting addresses to it. The secret store is a variable that lives as long as one `openMini`,
 * so a test can compare what the screens show with what is stored.
 */
import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import type { LivePageProps } from "@/platform/webPage/LivePage";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";
import { SPOTIFY_CONFIG } from "./music/spotifyConfig";

/**
 * Holds the props of the latest render, so a callback that is taken from it belongs to the current
 * sign-in.
 */
let page: LivePageProps;
jest.mock("@/platform/webPage/LivePage", () => ({
  LivePage(props: LivePageProps) {
    page = props;
    return null;
  },
}));
beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation(() => undefined);
});

const ME = "/spotify/v1/me";
const TOP = "/spotify/v1/me/top/artists";
const lantern = { id: "1", name: "Velvet Lantern" };

/** `token` is the one of an earlier sign-in. */
async function openMini({ token, top }: { token?: string; top?: unknown } = {}) {
  // Null stands for no token. With one, the tests find the artists' screen without pressing "Show
  // the artists".
  let secret = token ?? null;
  const mini = await renderMini(<App />, {
    actions: {
      getSecret: async () => ({ ok: true, data: secret }),
      setSecret: async ({ value }) => {
        secret = value;
        return { ok: true, data: null };
      },
      removeSecret: async () => {
        // The phone's secure store takes its time.
        await new Promise((done) => setTimeout(done, 500));
        secret = null;
        return { ok: true, data: null };
      },
    },
    network: {
      [ME]: { display_name: "Maya" },
      [TOP]: top ?? { items: [lantern] },
      MinisProductSearch: { productSearch: { nodes: [], pageInfo: { hasNextPage: false } } },
    },
  });
  // A function, because `secret` is assigned anew: a plain value would stay what it was at the
  // start.
  return { ...mini, secret: () => secret };
}

const press = async (name: string) => userEvent.press(await screen.findByRole("button", { name }));

/**
 * Goes from the first screen to the sign-in page and returns the `state` in its address. An answer
 * counts only if it brings the same one back.
 */
async function openSignIn() {
  await press("Show the artists");
  await press("Connect Spotify");
  await screen.findByText("Spotify Login");
  await waitFor(() => expect(page.source).toBeTruthy());
  const { uri } = page.source as { uri: string };
  return new URL(uri).searchParams.get("state");
}
/**
 * `rest` begins with `#` or `?`: a token comes in the fragment, a refusal in the query.
 */
const goTo = (rest: string) => act(async () => page.onAddressChange?.(SPOTIFY_CONFIG.REDIRECT_URI + rest));

test("a sign-in leads to the user's own artists", async () => {
  const { requests, secret } = await openMini();
  const state = await openSignIn();
  // The first address has no token, the second has one with a foreign `state`. Neither may store
  // anything or close the sign-in.
  await goTo("#token_type=Bearer");
  await goTo("#access_token=stolen&state=another");
  expect(secret()).toBeNull();
  screen.getByText("Spotify Login");

  // The token stays as it is written in the address: `a%2Fb` must not become `a/b`, neither in the
  // store nor in the header.
  await goTo(`#access_token=a%2Fb&token_type=Bearer&state=${state}`);
  await screen.findByText("Velvet Lantern");
  expect(secret()).toBe("a%2Fb");
  // The list of headers also proves that the artists were asked for just once.
  const asked = requests.filter(({ name }) => name === TOP);
  expect(asked.map(({ headers }) => headers.get("authorization"))).toEqual(["Bearer a%2Fb"]);
});

test("who refuses on Spotify's page is back at the start", async () => {
  const { secret } = await openMini();
  const state = await openSignIn();
  await goTo(`?error=access_denied&state=${state}`);
  await screen.findByRole("button", { name: "Connect Spotify" });
  expect(screen.queryByText("Spotify Login")).toBeNull();
  expect(secret()).toBeNull();
});

test("a sign-in that has ended leads to a new one", async () => {
  const { secret } = await openMini({
    token: "old",
    top: Response.json({ error: { status: 401 } }, { status: 401 }),
  });
  await screen.findByText("Your connection to Spotify has ended.");
  await press("Connect Spotify");
  await screen.findByText("Spotify Login");
  // Removing takes 500 ms, so null at this point shows that the sign-in waited for it.
  expect(secret()).toBeNull();
  // With the old token it would lead away again.
  await act(() => new Promise((done) => setTimeout(done, 50)));
  screen.getByText("Spotify Login");
});

// In turn: a good answer without artists, a body that isn't JSON, a server error, and a request
// that fails altogether. Only the first has a message of its own.
test.each([
  ["Spotify doesn't know your favorite artists yet. Listen to some music and come back.", { items: [] }],
  ["Your artists didn't load.", new Response("<html>")],
  ["Your artists didn't load.", new Response("", { status: 503 })],
  ["Your artists didn't load.", new TypeError("Failed to fetch")],
])("without artists there is another try: %s", async (message, first) => {
  // Each request takes the next answer, so the second try has to be the one that finds the artist.
  const answers = [first, { items: [lantern] }];
  await openMini({ token: "t", top: () => answers.shift() });
  await screen.findByText(message);
  await press("Try again");
  await screen.findByText("Velvet Lantern");
});

test("signing out forgets the token", async () => {
  const { secret } = await openMini({ token: "t" });
  await press("Your Spotify account");
  await press("Disconnect");
  await screen.findByRole("button", { name: "Show the artists" });
  expect(secret()).toBeNull();
});

/*
 * Runs the whole app against a faked network and checks what the user sees, which requests leave
 * and which actions reach the host. Most tests hold an answer back or let it fail, to see the
 * screen before and after it. The helpers at the top build boards and answers, open the app and
 * press its buttons. Alerts and sharing are mocked, so a test confirms an alert by calling its
 * button itself.
 */
import { act, fireEvent, screen, userEvent, within } from "@testing-library/react-native";
import { showAlert } from "@/platform/alert";
import { share } from "@/platform/share";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import type { BoardSummary } from "./board";

jest.mock("@/platform/alert");
jest.mock("@/platform/share");
/**
 * Several tests make requests fail on purpose; this keeps errors out of the output.
 */
const logged = jest.spyOn(console, "error").mockImplementation();
beforeEach(() => {
  // The reset also drops the answer, so it is given anew: sharing succeeds unless a test says
  // otherwise.
  jest.mocked(share).mockReset().mockResolvedValue("shared");
  // Clearing forgets the calls but keeps console.error silent.
  logged.mockClear();
});

/**
 * A public board with 8 likes, none from the user; the tests' button names such as "Like, 8 likes"
 * rest on these defaults.
 */
const boardOf = (board_id: number, title: string, more?: Partial<BoardSummary>): BoardSummary => ({
  board_id,
  title,
  image_url: null,
  canvas_color: "#c3c3c3",
  likes_count: 8,
  liked_by_user: false,
  private: false,
  board_products: [],
  board_products_count: 0,
  ...more,
});

/**
 * The envelope of a successful answer that carries no data.
 */
const done = { success: true, message: null, data: null, details: null };
/**
 * A last page: nothing follows it. The object is built anew on each call, so a test may overwrite
 * its page_info without touching others.
 */
const pageOf = (...boards: BoardSummary[]) => ({
  ...done,
  data: { boards, page_info: { start_cursor: "", end_cursor: "", has_next_page: false } },
});
const canvas = {
  products: [],
  canvasColor: "#c3c3c3",
  title: "",
  width: 390,
  itemWidth: 200,
  aspectRatio: 2 / 3,
};

/**
 * The options of renderLegacyMini, taken from its signature so that they can't drift apart.
 */
type Stage = NonNullable<Parameters<typeof renderLegacyMini>[1]>;

/**
 * A test's network is taken out of the stage and spread last, so it replaces single answers by
 * address and leaves the other defaults in place.
 */
const open = ({ network, ...stage }: Stage = {}) =>
  renderLegacyMini(<App />, {
    handle: "collavo",
    ...stage,
    network: {
      "/minis/vistrel/feed": pageOf(boardOf(1, "Picnic"), boardOf(2, "Hidden", { private: true })),
      "/minis/vistrel/user_boards": pageOf(boardOf(1, "Picnic")),
      "/minis/vistrel/drafts": { ...done, data: { drafts: [] } },
      "/minis/vistrel/board": { ...done, data: { ...boardOf(1, "Picnic"), canvas, is_own: true } },
      GetCurrentUserQuery: { currentUser: { firstName: "Maya", lastName: null, displayName: null } },
      ...network,
    },
  });

/**
 * Waits for the button. Where several share the name, the last one in the tree is pressed.
 */
const press = async (name: string | RegExp) => {
  const found = await screen.findAllByRole("button", { name });
  await userEvent.press(found.at(-1) as (typeof found)[number]);
};
/**
 * Runs the destructive button of the latest alert. Without such an alert nothing happens, so what
 * follows in the test has to prove the effect.
 */
const confirm = async () => {
  const buttons = jest.mocked(showAlert).mock.lastCall?.[0].buttons ?? [];
  await act(async () => buttons.find(({ style }) => style === "destructive")?.onPress?.());
};
const openProfile = async () => userEvent.press(await screen.findByRole("tab", { name: "Your boards" }));
/**
 * The messages of the error toasts, in the order they were shown.
 */
const toasts = (calls: { action: string; parameters?: unknown }[]) =>
  calls
    .filter(({ action }) => action === "showErrorToast")
    .map(({ parameters }) => (parameters as { message: string }).message);

test("a like shows at once, is sent once, and goes back when nobody recorded it", async () => {
  // Each request puts its own resolver here, so the test decides when the backend answers.
  let answer = (_: Response) => {};
  const like = jest.fn(() => new Promise<Response>((resolve) => (answer = resolve)));
  const { calls } = await open({ network: { "/minis/vistrel/like": like } });
  await press("Like, 8 likes");
  // The first request is still open, so this press must not send a second one.
  await press("Like, 9 likes");
  expect(like.mock.calls).toEqual([[{ board_id: 1, liked: true }]]);
  // The feed's answer holds this private board, yet it must not show.
  expect(screen.queryByText("Hidden")).toBeNull();

  // The refusal brings the count back from 9 to 8, with a single toast.
  await act(async () => answer(Response.json({ success: false, error: "No" }, { status: 500 })));
  await screen.findByRole("button", { name: "Like, 8 likes" });
  expect(toasts(calls)).toEqual(["Your like wasn’t saved. Please try again."]);

  await press("Like, 8 likes");
  // This answers the second request, whose resolver has replaced the first.
  await act(async () => answer(Response.json(done)));
  await screen.findByRole("button", { name: "Like, 9 likes" });
});

test("what the profile learns of a board, the feed shows too", async () => {
  await open({
    network: { "/minis/vistrel/user_boards": pageOf(boardOf(1, "Picnic", { likes_count: 12 })) },
  });
  // The feed has to be there with its 8 likes first; otherwise the 12 below wouldn't prove that
  // the profile's answer reached it.
  await screen.findByRole("button", { name: "Like, 8 likes" });
  await openProfile();
  await userEvent.press(await screen.findByRole("tab", { name: "Boards" }));
  await screen.findByRole("button", { name: "Like, 12 likes" });
});

test("boards that don't load get another try, in the feed and in the profile", async () => {
  // Each request takes the next answer: the first fails, the second brings boards.
  const feeds = [new TypeError("offline"), pageOf(boardOf(1, "Picnic"))];
  const own = [{ error: "Asleep" }, pageOf(boardOf(3, "Mine"))];
  await open({
    network: { "/minis/vistrel/feed": () => feeds.shift(), "/minis/vistrel/user_boards": () => own.shift() },
  });
  await press("Try again");
  await screen.findByText("Picnic");
  await openProfile();
  await screen.findByText("Some of your boards didn’t load.");
  // A failed load must not pass for a profile without boards.
  expect(screen.queryByText("Create your first collavo")).toBeNull();
  await press("Try again");
  await screen.findByText("Mine");
  await screen.findByText("Maya");
});

test("a next page that doesn't come is asked for again at the user's wish, and the boards before it stay", async () => {
  const first = pageOf(boardOf(1, "Picnic"));
  // Only with a next page and a cursor does the end of the list ask for more.
  first.data.page_info = { start_cursor: "", end_cursor: "1", has_next_page: true };
  const answers = [first, new TypeError("offline"), pageOf(boardOf(2, "Beach"))];
  const { requests } = await open({ network: { "/minis/vistrel/feed": () => answers.shift() } });
  await fireEvent(await screen.findByText("Picnic"), "endReached");
  await screen.findByText("The boards didn’t load.");
  // After the failure, reaching the end again must send nothing; only the button does.
  await fireEvent(screen.getByText("Picnic"), "endReached");
  await press("Try again");
  await screen.findByText("Beach");
  screen.getByText("Picnic");
  const asked = requests.filter(({ name }) => name.endsWith("/feed")).map(({ url }) => url.split("?")[1]);
  // Three requests in all: the first page without a cursor, the failed one, and the retry with the
  // same cursor.
  expect(asked).toEqual([undefined, "after_cursor=1", "after_cursor=1"]);
});

test("a board that becomes public while the feed loads stands in it", async () => {
  let answer = (_: unknown) => {};
  // The feed stays unanswered until the board has been made public.
  await open({
    network: {
      "/minis/vistrel/feed": () => new Promise((resolve) => (answer = resolve)),
      "/minis/vistrel/user_boards": pageOf(boardOf(3, "Mine", { private: true })),
      "/minis/vistrel/privacy": done,
    },
  });
  await openProfile();
  await userEvent.longPress(await screen.findByRole("button", { name: "Mine, private" }));
  await press("Public");
  // The late answer knows only Picnic and must not wipe out the board published meanwhile.
  await act(async () => answer(pageOf(boardOf(1, "Picnic"))));
  await userEvent.press(await screen.findByRole("tab", { name: "Boards" }));
  await screen.findByText("Picnic");
  await screen.findByText("Mine");
});

test("boards and drafts that can't be read leave room for the others", async () => {
  const readable = { id: 7, title: "Half done", canvas: { items: [], transforms: {} }, created_at: "now" };
  // An empty board, a null draft and a draft without an id stand beside one readable record of
  // each kind.
  await open({
    network: {
      "/minis/vistrel/user_boards": pageOf({} as BoardSummary, boardOf(3, "Mine")),
      "/minis/vistrel/drafts": { ...done, data: { drafts: [null, { canvas: {} }, readable] } },
    },
  });
  await openProfile();
  await screen.findByText("Mine");
  await screen.findByText("Half done");
  // Exactly one like button: the unreadable board leaves no card with one behind.
  expect(screen.getAllByRole("button", { name: /^Like/ })).toHaveLength(1);
});

test.each([
  ["Private", "privacy", "Your board is still public. Please try again."],
  ["Delete", "delete_board", "Your board wasn’t deleted. Please try again."],
])("“%s” shows at once, and is taken back when the backend refuses", async (entry, address, message) => {
  let answer = (_: Response) => {};
  const { calls } = await open({
    network: { [`/minis/vistrel/${address}`]: () => new Promise<Response>((resolve) => (answer = resolve)) },
  });
  await openProfile();
  const board = { name: "Picnic" };
  await userEvent.longPress((await screen.findAllByRole("button", board)).at(-1) as never);
  await press(entry);
  // Deleting asks first; making private doesn't.
  if (entry === "Delete") await confirm();
  // The request is still open. A private board's button has ", private" in its name, so the exact
  // name finds nothing in either case.
  expect(screen.queryByRole("button", board)).toBeNull();
  await act(async () => answer(Response.json({ error: "No" }, { status: 500 })));
  await screen.findByRole("button", board);
  expect(toasts(calls)).toEqual([message]);
});

test("a link opens its board, from where its maker shares and deletes it", async () => {
  const { calls, requests } = await open({
    entryPointParams: { externalID: "1" },
    network: { "/minis/vistrel/delete_board": done },
  });
  await press("Share");
  // The link in the message has to carry the board's id, as that is what opens it again.
  const [sent] = jest.mocked(share).mock.calls[0] ?? [];
  expect(sent?.message).toMatch(
    /^Check out this "Picnic" board I made on Tovo: http.*\/mini\/collavo\?external_id=1$/,
  );
  // Both interactions are reported, in this order, with the board's id as a string.
  expect(
    calls.filter(({ action }) => action === "reportInteraction").map(({ parameters }) => parameters),
  ).toEqual(
    ["board_share_success", "public_board_shared"].map((interactionType) => ({
      interactionType,
      interactionValue: "1",
      pageValue: "BoardDetail",
    })),
  );
  await press("More");
  const entries = within(screen.getByTestId("sheet")).getAllByRole("button");
  expect(entries.map((entry) => entry.props.accessibilityLabel)).toEqual([
    "Close",
    "Share",
    "Private",
    "Edit Board",
    "Delete",
  ]);
  await press("Delete");
  // Nothing may be sent before the alert is confirmed.
  expect(requests.some(({ name }) => name.endsWith("delete_board"))).toBe(false);
  await confirm();
  // Picnic was the only public board, so the feed is now empty.
  await screen.findByText("Nobody has published a board yet.");
});

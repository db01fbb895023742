/*
 * Runs the whole mini against a made-up network, storage and video player, and checks what the
 * user sees, what is sent and what is heard. openMini mounts the app with the answers a test
 * needs, and createService plays the service that writes and speaks the reviews. The players
 * register themselves in mockPlayers, through which tests see what plays and send events as the
 * device would. That list is shared and has to be emptied before each test.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { State } from "react-native-gesture-handler";
import { fireGestureHandler, getByGestureTestId } from "react-native-gesture-handler/jest-utils";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";
import { ErrorBoundary } from "./ErrorBoundary";
import { VOICE_SETTINGS_KEY } from "./voices/voices";

// Whoever sleeps goes on at once, so repeated questions about a job cost no real time.
jest.mock("@/core/lib/sleep", () => ({ sleep: async () => undefined }));

interface Player {
  source: { uri: string };
  currentTime: number;
  playing: boolean;
  hear: (event: string, payload?: object) => void;
}
/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
const mockPlayers: Player[] = [];
// The state initializer makes one player for each mounted component and keeps it through later
// renders. React is required inside, as the factory is lifted above the imports.
jest.mock("expo-video", () => ({
  VideoView: () => null,
  useVideoPlayer: (source: Player["source"]) => require("react").useState(() => mockPlayer(source))[0],
}));
function mockPlayer(source: Player["source"]) {
  // One listener for each event name: a second one would take the place of the first.
  const listeners = new Map<string, (payload: object) => void>();
  const player = {
    source,
    duration: 4,
    currentTime: 0,
    playing: false,
    play() {
      player.playing = true;
    },
    pause() {
      player.playing = false;
    },
    // Leaves currentTime as it is, since tests set that by hand.
    replay: () => player.play(),
    addListener(event: string, listener: (payload: object) => void) {
      listeners.set(event, listener);
      return { remove: () => listeners.delete(event) };
    },
    // An event that nobody listens to is dropped.
    hear: (event: string, payload = {}) => listeners.get(event)?.(payload),
  };
  mockPlayers.push(player);
  return player;
}
/**
 * The addresses of all that plays at this moment, so two pieces at once would show as two entries.
 */
const heard = () => mockPlayers.filter(({ playing }) => playing).map(({ source }) => source.uri);

beforeEach(() => {
  // Emptied in place, since the mocked module keeps pushing to this same array.
  mockPlayers.length = 0;
  jest.spyOn(console, "log").mockImplementation(() => undefined);
});

/**
 * Each title serves as the id too, and all products share one store, so a test can name a product
 * by its title alone.
 */
const favourites = (...titles: string[]) => ({
  currentUser: {
    id: "1",
    favoritedProducts: {
      pageInfo: { hasNextPage: false },
      nodes: titles.map((title) => ({
        __typename: "MarketplaceProduct",
        id: title,
        title,
        featuredImage: null,
        price: { amount: "12", currencyCode: "USD" },
        reze: { id: "7", name: "Moss" },
        reviewAnalytics: { averageRating: 3.5, reviewCount: 12 },
      })),
    },
  },
});
const job = {
  request_id: "7",
  status_url: "https://localhost/7/status",
  response_url: "https://localhost/7",
};
/**
 * Mixes the forms a script can take: a number and bold marks before the speaker, an empty line,
 * and lines without a speaker. Of its five lines four are spoken, so "Bye again." is never heard.
 */
const spoken = "1. **Host A:** Look at this.\n\nHost B: I do.\nWhat a lamp!\nBye.\nBye again.";

/** Asked how far a job is, the service gives all that any of them asks for. */
function createService(output: unknown = spoken) {
  // Gives each answer its own address, by which the pieces can be told apart.
  let count = 0;
  return ({ prompt, input }: Record<string, unknown>) => {
    // This one product is refused, which shows that the others go on without it.
    if (String(prompt).includes("Title: Knife")) return Response.json({}, { status: 422 });
    // A prompt asks for a text and an input for speech, and both start a job. What has neither
    // asks for the state or the result, and the answer below fits both.
    if (prompt || input) return job;
    return { status: "COMPLETED", output, audio: { url: `https://localhost/${++count}.wav`, duration: 4 } };
  };
}

async function openMini(network: Record<string, unknown>, voices?: string) {
  // Stands for the storage of the device. Without voices it is empty, reads give null, and the
  // default voices speak.
  const items = new Map(voices ? [[VOICE_SETTINGS_KEY, voices]] : []);
  const mini = await renderMini(<App />, {
    actions: {
      getPersistedItem: async ({ key }) => ({ ok: true, data: items.get(key) ?? null }),
      setPersistedItem: async ({ key, value }) => ({ ok: true, data: items.set(key, value) && null }),
    },
    network: { MinisStore: { reze: { logoImage: null } }, "/minis/proxy": createService(), ...network },
  });
  // Only requests for speech carry a voice, so this gives pairs of voice and text in the order
  // they were sent.
  const spokenBy = () =>
    mini.requests.filter(({ sent }) => sent.voice).map(({ sent }) => [sent.voice, sent.input]);
  return { ...mini, items, spokenBy };
}
const press = async (name: string) => userEvent.press(await screen.findByRole("button", { name }));

test("the first five favourites are reviewed by two voices in turn, without what fails", async () => {
  const titles = ["Lamp", "Knife", "Cup", "Bowl", "Pan", "Pot"];
  const { requests, spokenBy } = await openMini(
    { MinisSavedProducts: favourites(...titles) },
    '["Ava","Lumi"]',
  );
  await screen.findByLabelText("Product 1 of 4");
  const prompts = requests.flatMap(({ sent }) => (sent.prompt ? [String(sent.prompt)] : []));
  // Six favourites, but five prompts: Pot is left out. Knife is asked for and fails, hence four
  // products above.
  expect(prompts.map((prompt) => /Title: (.*)/.exec(prompt)?.[1])).toEqual(titles.slice(0, 5));
  expect(prompts[0]).toContain("Store: Moss\nPrice: $12.00\nRating: 3.5 of 5 stars in 12 reviews\n");
  // The voices take turns by line, also where the line names no speaker.
  expect(spokenBy().slice(0, 4)).toEqual([
    ["Ava", "Look at this."],
    ["Lumi", "I do."],
    ["Ava", "What a lamp!"],
    ["Lumi", "Bye."],
  ]);
});

// The number is how many different voices speak. Broken JSON, an empty list, an object and a list
// with a number in it give way to the two defaults, while three filled names are all used.
test.each([
  ["{", 2],
  ["[]", 2],
  ['{"0":"Ava"}', 2],
  ['["Ava",7]', 2],
  ['["Ava","Lumi","Tilly"]', 3],
])("stored voices %s: %d speak", async (stored, count) => {
  const { spokenBy } = await openMini({ MinisSavedProducts: favourites("Lamp") }, stored);
  await screen.findByLabelText("Product 1 of 1");
  expect(new Set(spokenBy().map(([voice]) => voice)).size).toBe(count);
});

test("no favourites, and favourites that didn't load, are told apart", async () => {
  // One answer for each request, in this order: the first fails, and the one after "Try again" is
  // an empty list.
  const answers = [new Error("Down"), favourites()];
  await openMini({ MinisSavedProducts: () => answers.shift() });
  await screen.findByText("Your favorites didn't load");
  await press("Try again");
  await screen.findByText("No Favorite Products Found");
});

function neverFinish({ prompt }: Record<string, unknown>) {
  if (prompt) return job;
  // Two minutes later.
  const now = Date.now() + 120_000;
  // From the first call on Date.now is this mock, so each further question adds another two
  // minutes, and the wait runs out without real time passing.
  jest.spyOn(Date, "now").mockReturnValue(now);
  return { status: "IN_QUEUE" };
}

test.each([
  ["never finishes", neverFinish],
  ["writes nothing", createService("")],
  ["is down", () => Response.json({}, { status: 500 })],
])("when the service %s, there is another try", async (_, broken) => {
  // Read anew on each request, so the test can mend the service while the app stays mounted.
  let service = broken as ReturnType<typeof createService>;
  await openMini({
    MinisSavedProducts: favourites("Lamp"),
    "/minis/proxy": (sent: Record<string, unknown>) => service(sent),
  });
  await screen.findByText("Your podcast isn't ready");
  // Brings back the real clock that neverFinish moved on. It also undoes the silence of
  // console.log, which is therefore set again.
  jest.restoreAllMocks();
  jest.spyOn(console, "log").mockImplementation(() => undefined);
  service = createService();
  await press("Try again");
  await screen.findByLabelText("Product 1 of 1");
});

test("a review is heard to the last word of each piece, and once more", async () => {
  await openMini({ MinisSavedProducts: favourites("Lamp") });
  await press("Play");
  for (const piece of [1, 2, 3, 4]) {
    const [url] = heard();
    expect(heard()).toHaveLength(1);
    const player = mockPlayers.find(({ playing }) => playing) as Player;
    await act(async () => player.hear("statusChange", { status: "readyToPlay" }));
    // A hundredth of a second before the end of 4 seconds. The piece must still play after the
    // real wait below, since only playToEnd may bring the next one.
    player.currentTime = 3.99;
    await act(() => new Promise((done) => setTimeout(done, 250)));
    expect(heard()).toEqual([url]);
    // A real player stops by itself at its end. The mock doesn't, and would still count as heard.
    player.playing = false;
    await act(async () => player.hear("playToEnd"));
    if (piece < 4) expect(heard()).not.toContain(url);
  }
  expect(heard()).toEqual([]);
  await press("Play again");
  expect(heard()).toHaveLength(1);
});

test("a swipe brings the next product, and silences the one before", async () => {
  const { calls } = await openMini({ MinisSavedProducts: favourites("Lamp", "Cup") });
  await press("Play");
  // Upwards is negative and brings the next product, downwards the previous one.
  const swipe = (translationY: number) =>
    act(async () =>
      fireGestureHandler(getByGestureTestId("podcast-cards"), [
        { state: State.BEGAN, translationY: 0 },
        { state: State.ACTIVE, translationY },
        { state: State.END, translationY },
      ]),
    );
  // 80 points are not yet enough, and before the first card there is none to go back to, so the
  // review plays on.
  for (const distance of [-80, 200]) await swipe(distance);
  expect(heard()).toHaveLength(1);
  await swipe(-81);
  screen.getByLabelText("Product 2 of 2");
  // Drops the players made so far, so the check below tells whether a later one starts by itself.
  mockPlayers.length = 0;
  // The second card is the last, so even a long swipe leads nowhere.
  await swipe(-200);
  await swipe(81);
  screen.getByLabelText("Product 1 of 2");
  expect(heard()).toEqual([]);
  // Five swipes were made, but only the two that changed the card are reported.
  const swipes = calls.filter(({ parameters }) => JSON.stringify(parameters)?.includes("swipe_gesture"));
  expect(swipes.map(({ parameters }) => parameters)).toEqual(
    ["next", "previous"].map((interactionValue) => ({
      pageValue: "ProductRoulette",
      interactionType: "swipe_gesture",
      interactionValue,
    })),
  );
});

test("other products and other voices", async () => {
  const { items, spokenBy } = await openMini({ MinisSavedProducts: favourites("Lamp", "Cup") });
  await press("Choose favorites");
  await press("Voices");
  const choose = async (name: string) => userEvent.press(await screen.findByRole("checkbox", { name }));
  // Jennifer and Ava are the defaults, so this press takes Jennifer away and leaves one voice,
  // with which nothing can be saved.
  await choose("Jennifer, American");
  expect(screen.getByRole("button", { name: "Choose two voices" })).toBeDisabled();
  await choose("Lumi, Finnish");
  await press("Save");
  // Ava has moved up to the first place, and Lumi, picked last, comes second.
  const chosen = ["Ava (English (AU)/Australian)", "Lumi (English (FI)/Finnish)"];
  expect(JSON.parse(items.get(VOICE_SETTINGS_KEY) ?? "")).toEqual(chosen);

  // Speech for the first podcast is already in the list, so only what comes after this count
  // belongs to the new one.
  const before = spokenBy().length;
  await choose("Cup");
  await press("Create podcast (1)");
  await screen.findByLabelText("Product 1 of 1");
  expect(
    spokenBy()
      .slice(before, before + 2)
      .map(([voice]) => voice),
  ).toEqual(chosen);
});

test("what breaks is told, and the mini starts anew", async () => {
  // React reports errors caught by a boundary here too, which would clutter the output.
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const Stack = createNativeStackNavigator<{ Home: undefined; Broken: undefined }>();
  // Replacing leaves no Home to go back to, so Home at the end means that the stack began anew.
  const Home = ({ navigation }: { navigation: { replace: (name: "Broken") => void } }) => (
    <Text onPress={() => navigation.replace("Broken")}>Home</Text>
  );
  // Throws while rendering, since an error boundary doesn't catch what a press handler throws.
  const Broken = () => {
    throw new Error("No sound");
  };
  await renderMini(
    <ErrorBoundary>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} options={{ headerShown: false }} />
        <Stack.Screen name="Broken" component={Broken} />
      </Stack.Navigator>
    </ErrorBoundary>,
  );
  await userEvent.press(screen.getByText("Home"));
  await screen.findByText("No sound");
  await press("Try Again");
  await waitFor(() => screen.getByText("Home"));
});

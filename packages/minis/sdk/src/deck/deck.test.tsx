/*
 * Checks the deck's arithmetic directly, and its camera by hand. Cards are sorted into layers and
 * planes get their look from plain calls. For the camera, the reactions that the hook registers
 * are caught by a spy, and springs give their aim at once but keep their callbacks. So a test sets
 * off a leg, reads the place and then lets the springs land, which raises the leg for the next
 * call.
 */
import { renderHook } from "@testing-library/react-native";
import * as Reanimated from "react-native-reanimated";
import { lookOf } from "./Deck";
import { type DeckCard, getCardsForLayers, getLayersForCards } from "./layers";
import { useDeckCamera } from "./useDeckCamera";

/**
 * Both layers include 500, so a card at that depth shows that the first match wins.
 */
const layers = [
  { zMin: 0, zMax: 500, z: 0 },
  { zMin: 500, zMax: 1400, z: -500 },
];

test("a card floats in the first layer that takes it, or in the last one", () => {
  const cards = [0, 500, 501, 9000].map((z) => ({ id: String(z), x: 0, y: 0, z }));
  const idsIn = (placed: DeckCard[]) =>
    getLayersForCards(placed, layers).map((layer) => layer.map(({ id }) => id));
  expect(idsIn(getCardsForLayers(cards, layers))).toEqual([
    ["0", "500"],
    ["501", "9000"],
  ]);
  // 9000 fits no layer and now goes to the given one. 501 fits the second, so the fallback doesn't
  // touch it.
  expect(idsIn(getCardsForLayers(cards, layers, layers[0]))).toEqual([["0", "500", "9000"], ["501"]]);
});

test("planes grow as they come near, and are gone before they are behind the camera", () => {
  // 1 / (1 + 1) is 0.5. The opacity would be (5 - 0.5) / 2.5 = 1.8, and is cut to 1.
  expect(lookOf(-1)).toEqual({ scale: 0.5, opacity: 1 });
  expect(lookOf(0)).toEqual({ scale: 1, opacity: 1 });
  // From 0.8 on the scale is held at 5, where the opacity is (5 - 5) / 2.5 = 0.
  expect([0.8, 1, 3].map((depth) => lookOf(depth).opacity)).toEqual(
    [0, 0, 0].map((none) => expect.closeTo(none)),
  );
});

describe("the camera", () => {
  // The library's double neither reacts nor takes any time: here each move ends when the test says so.
  const react = jest.spyOn(Reanimated, "useAnimatedReaction");
  const reduced = jest.spyOn(Reanimated, "useReducedMotion");
  let moves: ((isFinished?: boolean) => void)[] = [];
  jest.spyOn(Reanimated, "withSpring").mockImplementation((aim, _config, callback) => {
    moves.push(callback as never);
    return aim as never;
  });
  beforeEach(() => {
    react.mockClear();
    moves = [];
  });

  type Reaction = [prepare: () => unknown, react: (value: unknown) => void];
  /** The camera's news come from the UI thread. */
  const told = () => new Promise((done) => setTimeout(done));

  const card = (id: string, x: number, z: number) => ({ id, x, y: 0, z });
  const [home, near, far, end] = [
    card("I", 0, -100),
    card("G", 100, -100),
    card("E", 300, -200),
    card("N", 500, 0),
  ];

  async function prepare() {
    const wish = { canFinish: false };
    const onComplete = jest.fn();
    const { result, unmount } = await renderHook(() =>
      useDeckCamera({
        stops: [{ card: near }, { card: far, isCheckpoint: true }, { card: near, z: 0 }],
        home,
        end,
        cardSize: { width: 0, height: 0 },
        distanceToCard: 20,
        overshoot: 0.1,
        spring: {},
        // Reads the wish when asked, so a test can change it in mid-flight.
        canFinish: () => wish.canFinish,
        onComplete,
      }),
    );
    const { camera, start } = result.current;
    // Relies on the order in which the hook registers its reactions: first the legs, then the rest
    // for less motion.
    const [[leg, fly], [isDone, rest]] = react.mock.calls as unknown as [Reaction, Reaction];
    /** Flies to the next card, and tells where the camera is then. */
    function next() {
      fly(leg());
      const place = [camera.x.value, camera.z.value].map(Math.round);
      // Three springs make one move, and the third to land raises the leg. The list is emptied
      // first, so none lands twice.
      for (const land of moves.splice(0)) land();
      return place;
    }
    return { wish, onComplete, start, next, unmount, checkRest: () => rest(isDone()) };
  }

  test("flies round after round, and rests after the one in which it may", async () => {
    const { wish, onComplete, start, next } = await prepare();
    next();
    expect(moves).toEqual([]);
    start();
    // Past each card by a tenth of the way.
    expect([next(), next()]).toEqual([
      [110, -80],
      [319, -190],
    ]);
    // The checkpoint was asked when the second leg landed, and the wish was still false then.
    wish.canFinish = true;
    // Too late for this round.
    expect([next(), next()]).toEqual([
      [78, 41],
      [-8, -92],
    ]);
    // Does nothing, as the leg is already past 0.
    start();
    next();
    next();
    next();
    // The last way has no overshoot: 500, and 0 + 20 for the distance.
    expect(next()).toEqual([500, 20]);
    await told();
    expect(onComplete).not.toHaveBeenCalled();
    // Landing only raised the leg. This call finds a new round after the last one, and completes.
    next();
    await told();
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  test("tells nobody who has left", async () => {
    const { wish, onComplete, start, next, unmount } = await prepare();
    wish.canFinish = true;
    start();
    for (let leg = 1; leg <= 4; leg++) next();
    await unmount();
    // Asks for completion as in the full flight, but the hook is no longer mounted and drops it.
    next();
    await told();
    expect(onComplete).not.toHaveBeenCalled();
  });

  test("stays where it is for those who want less motion", async () => {
    reduced.mockReturnValue(true);
    const { wish, onComplete, start, next, checkRest } = await prepare();
    start();
    // Still at home, at -100 + 20, since the reaction returns before it moves anything.
    expect(next()).toEqual([0, -80]);
    checkRest();
    await told();
    expect(onComplete).not.toHaveBeenCalled();
    wish.canFinish = true;
    checkRest();
    // The second check finds the last round already marked, so completion is told once.
    checkRest();
    await told();
    expect(onComplete).toHaveBeenCalledTimes(1);
  });
});

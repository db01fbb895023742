/*
 * Tests the store from three sides: the card with its follow button, the whole sheet while its
 * requests fail, and the drag gesture alone. The first two hand their answers to `renderMini`, and
 * so decide when an answer comes and whether it is an error. The third feeds the hook raw gesture
 * and scroll events in the order a finger would cause them.
 */
import { act, renderHook, screen, userEvent } from "@testing-library/react-native";
import { State } from "react-native-gesture-handler";
import { renderMini } from "@/testing/renderMini";
import { ArtistStore } from "./ArtistStore";
import { MerchStoreCard } from "./MerchStoreCard";
import { useModalGesture } from "./useModalGesture";

jest.spyOn(console, "log").mockImplementation();

test("a refused follow is taken back and said, and a second press waits for the first", async () => {
  // Does nothing until the action has been called and has put its own refusal here.
  let refuse = () => {};
  const { calls } = await renderMini(
    <MerchStoreCard name="Moss" rezeId="7" rating={4.26} reviewCount={12} onPress={jest.fn()} />,
    {
      actions: {
        followReze: () =>
          new Promise((resolve) => {
            refuse = () => resolve({ ok: false, error: { message: "No" } });
          }),
      },
    },
  );
  screen.getByText("4.3");
  await userEvent.press(screen.getByRole("button", { name: "Follow" }));
  // The name has changed before any answer came. This press falls while the first is still open,
  // so it must not start another action.
  await userEvent.press(screen.getByRole("button", { name: "Following" }));
  await act(async () => refuse());
  screen.getByRole("button", { name: "Follow" });
  const names = calls.map(({ action }) => action);
  expect(names.filter((name) => /follow|Toast/.test(name))).toEqual(["followReze", "showErrorToast"]);
});

test("an artist's store and products that didn't load can be asked for again", async () => {
  let isDown = true;
  // Looks at `isDown` at each request, not at the setup, so one assignment lets later tries
  // succeed.
  const unlessDown = (answer: unknown) => () => (isDown ? new Error("Down") : answer);
  const reze = { id: "7", name: "Moss" };
  // `useMerchStore` takes the store's id from the first product found, so the product has to carry
  // its `reze`.
  const product = { __typename: "MarketplaceProduct", id: "1", title: "Tour shirt", reze };
  const artist = { id: "1", name: "Velvet Lantern", images: [], genres: [], popularity: 0, color: "#8D6BC9" };
  await renderMini(<ArtistStore artist={artist} onClose={jest.fn()} />, {
    network: {
      MinisProductSearch: unlessDown({
        productSearch: { nodes: [{ product }], pageInfo: { hasNextPage: false } },
      }),
      TunelotMerchStore: unlessDown({ reze }),
    },
  });
  await screen.findByText("This store didn't load.");
  await screen.findByText("These products didn't load.");
  isDown = false;
  await userEvent.press(screen.getAllByRole("button", { name: "Try again" })[0] as never);
  await screen.findByRole("button", { name: "Follow" });
  // Only one such button may be left now, or `getByRole` would throw.
  await userEvent.press(screen.getByRole("button", { name: "Try again" }));
  await screen.findByText("Tour shirt");
});

const scrolledTo = (y: number) =>
  ({
    nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height: 800 } },
  }) as never;

// Closing takes more than 100 points, or more than 40 at a velocity above 0.3. So 120 closes at
// rest, 30 doesn't even at 500, and 60 depends on the velocity.
test.each([
  ["far enough", [0, 60, 120], 0, true],
  ["a little", [0, 30], 500, false],
  ["halfway, and still moves", [0, 60], 1, true],
  ["halfway, and rests", [0, 60], 0, false],
  ["up", [0, -200], 0, false],
])("a sheet that is dragged %s", async (_, path, velocityY, closes) => {
  const onClose = jest.fn();
  const { result } = await renderHook(() => useModalGesture({ onClose }));
  const drag = async () => {
    const { onGestureEvent } = result.current;
    onGestureEvent({ state: State.BEGAN, translationY: 0, velocityY: 0 });
    for (const translationY of path) onGestureEvent({ state: State.ACTIVE, translationY, velocityY });
    result.current.handleScroll(scrolledTo(0));
    for (const translationY of path) onGestureEvent({ state: State.ACTIVE, translationY, velocityY });
    // The translation is 0 here on purpose: what counts is the distance that the last ACTIVE event
    // has left.
    onGestureEvent({ state: State.END, translationY: 0, velocityY });
    await act(async () => undefined);
  };
  // What begins while the content is scrolled only scrolls it, even back to the top.
  result.current.handleScroll(scrolledTo(300));
  await drag();
  expect(onClose).not.toHaveBeenCalled();
  // The first drag has left the content at the top, so this one may move the sheet.
  await drag();
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});

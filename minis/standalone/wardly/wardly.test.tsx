/*
 * Drives the mini and some of its components against a phone that lives in memory, where a map
 * holds the stored entries and stubs answer for the app and the network. The first three tests go
 * through the whole app from the calendar on, with a picker that gives the same photo. The others
 * render just the outfit provider, the carousel or the share preview. What the user is told is
 * read from the recorded calls to the app.
 */
import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { filePart, pickPhoto } from "@/platform/imagePicker";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";
import { OutfitCarousel } from "./calendar/OutfitCarousel";
import { OutfitSharePreview } from "./calendar/OutfitSharePreview";
import { manifest } from "./manifest";
import { formatDate, getTodayString } from "./outfits/dates";
import { OutfitProvider, useOutfits } from "./outfits/OutfitProvider";

jest.mock("@/platform/imagePicker");
// The confirmation screen logs an outfit that isn't saved, which the first test brings about on
// purpose.
jest.spyOn(console, "log").mockImplementation();

const photo = { path: "file:///me.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3, data: "AAAA" };
beforeEach(() => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  jest.mocked(filePart).mockResolvedValue(new Blob(["photo"]));
});

type Stage = NonNullable<Parameters<typeof renderMini>[1]>;

const succeed = (data: unknown) => ({ ok: true, data });

/** A phone that holds these entries, and a server that takes pictures. */
function createPhone(entries: Record<string, unknown> = {}) {
  // Strings go in untouched and other values as JSON, so a test can store an entry that can't be
  // parsed, such as "{broken".
  const items = new Map(
    Object.entries(entries).map(([key, value]) => [
      key,
      typeof value === "string" ? value : JSON.stringify(value),
    ]),
  );
  const actions = {
    getInternalPersistedItem: async () => succeed("granted"),
    getPersistedItem: async ({ key }: { key: string }) => succeed(items.get(key) ?? null),
    // A map's set returns the map, which is truthy, so the answer's data is null.
    setPersistedItem: async ({ key, value }: { key: string; value: string }) =>
      succeed(items.set(key, value) && null),
    removePersistedItem: async ({ key }: { key: string }) => succeed(items.delete(key) && null),
    getAllPersistedKeys: async () => succeed([...items.keys()]),
    createImageUploadLink: jest.fn(async (_: unknown) =>
      succeed({ targets: [{ url: "https://tovo.example/upload", resourceUrl: "r", parameters: [] }] }),
    ),
    // This address, not that of the cut-out, is what a saved outfit has to carry.
    completeImageUpload: async () =>
      succeed({
        files: [{ id: "1", fileStatus: "READY", image: { url: "https://tovo.example/kept.png" } }],
      }),
  };
  return { items, actions };
}

/** Each question about the cut-out gets all that any of them asks for. */
const cutOut = {
  status: "COMPLETED",
  status_url: "https://localhost/s",
  response_url: "https://localhost/r",
  image: { url: "https://localhost/cut-out.png" },
};
/**
 * A function, since the body of a Response can be read only once.
 */
const png = () => new Response("a picture", { headers: { "content-type": "image/png" } });

/**
 * The search waits for the button to appear, so presses can follow one another across screens.
 */
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole("button", { name }));

/**
 * Starts the app and goes on to the calendar. The given network answers are spread last and
 * replace the usual ones for the same path.
 */
async function openCalendar(phone: ReturnType<typeof createPhone>, network: Stage["network"] = {}) {
  const mini = await renderMini(<App />, {
    permissions: manifest.permissions,
    actions: phone.actions as unknown as Stage["actions"],
    network: { "/upload": {}, "/minis/proxy": cutOut, "/cut-out.png": png, ...network },
  });
  await press("Open my calendar");
  await screen.findByRole("button", { name: "Choose a photo" });
  // Reads the calls anew each time, so waitFor can ask it until a message arrives.
  const toasts = () =>
    mini.calls
      .filter(({ action }) => action === "showErrorToast")
      .map(({ parameters }) => (parameters as { message: string }).message);
  return { ...mini, toasts };
}

const today = getTodayString();
const todayLabel = formatDate(today);

test("a photo becomes today's next outfit, with a picture of its own that lasts", async () => {
  const phone = createPhone({
    "outfit:a": { id: "a", date: today, imageUrl: "https://tovo.example/a.png" },
    "outfit:b": "{broken",
  });
  const link = phone.actions.createImageUploadLink;
  // Just the first request for a link is refused. The second press meets the usual answer again.
  link.mockResolvedValueOnce({ ok: false, error: { message: "Too busy" } } as never);
  const { toasts } = await openCalendar(phone);
  // Two entries are stored, but the one that can't be parsed isn't counted.
  await screen.findByRole("button", { name: `${todayLabel}, 1 outfit` });

  await press("Choose a photo");
  await press("Save outfit");
  await waitFor(() => expect(toasts()).toEqual(["Error uploading image: Too busy"]));
  await press("Save outfit");
  await screen.findByRole("button", { name: `${todayLabel}, 2 outfits` });
  // The cut-out is uploaded, not the chosen photo. Both have a size of 9, as "a picture" is nine
  // bytes long, so it is the type that tells PNG from JPEG.
  expect(link).toHaveBeenLastCalledWith({ input: [{ mimeType: "image/png", fileSize: 9 }] });
  // Leaves out the two entries from the start, whose keys end in ":a" and ":b". A single one
  // remains, so the failed try stored nothing.
  const saved = [...phone.items].filter(([key]) => !/:[ab]$/.test(key));
  expect(saved).toHaveLength(1);
  expect(JSON.parse(saved[0]?.[1] ?? "")).toMatchObject({
    date: today,
    imageUrl: "https://tovo.example/kept.png",
  });
});

test("a photo that can't be used leads back to the calendar, which says why", async () => {
  const { toasts } = await openCalendar(createPhone(), {
    "/minis/proxy": new Response("{}", { status: 429 }),
  });
  await press("Choose a photo");
  await waitFor(() => expect(toasts()).toHaveLength(1));
  // The end of the message belongs to status 429, which asks for patience; the words between are
  // left open.
  expect(toasts()[0]).toMatch(/^Error processing image: .* in a few minutes\.$/);
  await screen.findByRole("button", { name: "Choose a photo" });
});

test("whoever goes back hears no more of the photo", async () => {
  // Becomes the resolver of the cut-out's request once that is made, so the picture can arrive
  // after the user has left.
  let answer = (_: unknown) => {};
  const { toasts } = await openCalendar(createPhone(), {
    "/cut-out.png": () => new Promise((resolve) => (answer = resolve)),
  });
  await press("Choose a photo");
  await screen.findByText("Removing Background...");
  await press("Back");
  await screen.findByRole("button", { name: "Choose a photo" });
  // The 50 ms let everything that follows the late picture run. Without them the checks below
  // would pass before anything could go wrong.
  await act(async () => {
    answer(png());
    await new Promise((done) => setTimeout(done, 50));
  });
  expect(screen.queryByText("Save outfit")).toBeNull();
  expect(toasts()).toEqual([]);
});

test("an outfit stays though an earlier load answers late, and one that can't be deleted stays too", async () => {
  const phone = createPhone();
  const { getAllPersistedKeys } = phone.actions;
  // The first request for the keys takes 50 ms, and later ones wait 0 ms.
  let delay = 50;
  phone.actions.getAllPersistedKeys = async () => {
    // The keys are read before the wait, so the slow answer lists what was stored when it was
    // asked for, without the outfits saved since.
    const answer = getAllPersistedKeys();
    const wait = delay;
    delay = 0;
    await new Promise((done) => setTimeout(done, wait));
    return answer;
  };
  phone.actions.removePersistedItem = async () => ({ ok: false, error: { message: "No room" } }) as never;
  let store: ReturnType<typeof useOutfits> | undefined;
  // Hands the hook's value out of the tree. It is replaced at every render, so the checks see the
  // latest outfits.
  const Reader = () => {
    store = useOutfits();
    return null;
  };
  await renderMini(
    <OutfitProvider>
      <Reader />
    </OutfitProvider>,
    { actions: phone.actions as unknown as Stage["actions"] },
  );
  await act(async () => {
    // Not awaited yet: both outfits are saved while the load may still be under way.
    const load = store?.loadOutfits();
    const results = [
      await store?.saveOutfit({ id: "b", date: "2024-03-07" }),
      await store?.saveOutfit({ id: "a", date: "2024-03-07" }),
    ];
    // Both are of the same day, so only "b", saved first, is the first of its date.
    expect(results.map((result) => result?.isFirstOutfitForDate)).toEqual([true, false]);
    await load;
    expect(await store?.deleteOutfit("a")).toBe(false);
  });
  // The order is that of saving, not of the ids, and "a" is still there because its removal was
  // refused.
  expect(store?.outfits.map(({ id }) => id)).toEqual(["b", "a"]);
});

test("a carousel that is asked for a place beyond its end tells of the last outfit", async () => {
  const outfits = ["2024-03-07", "2024-03-08"].map((date) => ({ id: date, date }));
  const { calls } = await renderMini(
    <OutfitCarousel outfits={outfits} currentIndex={9} setCurrentIndex={jest.fn()} />,
  );
  // Index 9 of two outfits comes down to the last one. The comparison covers the whole list, so
  // nothing else may be reported.
  expect(calls.map(({ parameters }) => parameters)).toEqual([
    expect.objectContaining({ interactionValue: "carousel_opened_on_2024-03-08" }),
  ]);
});

test("an outfit that doesn't load can be asked for again, and isn't waited for on its way to others", async () => {
  const outfit = { id: "a", date: today, imageUrl: "https://localhost/a.png" };
  // Nothing is loaded in a test, so the picture's error is sent by hand.
  const fail = () =>
    fireEvent(screen.getByTestId("OutfitPicture"), "error", { nativeEvent: { error: "503" } });
  const { rerender, calls } = await renderMini(
    <OutfitCarousel outfits={[outfit]} currentIndex={0} setCurrentIndex={jest.fn()} />,
  );
  await fail();
  expect(screen.queryByTestId("OutfitPicture")).toBeNull();
  await press("Try again");
  // This is a check too: getByTestId throws when the picture hasn't come back.
  screen.getByTestId("OutfitPicture");

  const onClose = jest.fn();
  // The preview offers no second try: a picture that fails closes it, and a toast tells the user.
  await rerender(<OutfitSharePreview outfit={outfit} onClose={onClose} />);
  await fail();
  expect(onClose).toHaveBeenCalled();
  expect(calls.at(-1)?.action).toBe("showErrorToast");
});

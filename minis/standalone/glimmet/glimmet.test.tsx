import { act, screen, userEvent, waitFor } from "@testing-library/react-native";
import { Alert } from "react-native";
import { copyPhoto, pickPhoto } from "@/platform/imagePicker";
import { capturePicture } from "@/platform/viewCapture";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";

jest.mock("@/platform/imagePicker");
jest.mock("@/platform/viewCapture");
jest.mock("@/platform/share", () => ({ share: async () => "shared" }));
jest.mock("@/core/lib/sleep", () => ({ sleep: jest.fn(async () => undefined) }));

const photo = { path: "file:///photo.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3, data: "AAAA" };
const step = { product: "Gentle cleanser", instruction: "Rinse it off." };
const dry = {
  skinType: "Dry",
  shortDescription: "Your skin is thirsty.",
  generalDescription: "It loses water.",
  skinConcerns: [{ concern: "Tightness", simpleExplanation: "It feels too small." }],
  productRecommendations: [
    { recommendations: [{ keyIngredient: "Oat", explanation: "It calms.", productType: "Cream" }] },
  ],
  skinRoutine: { morning: [step], evening: [step] },
  skincareTips: ["Shower warm."],
};
const fenced = (value: unknown) => `Here you are:\n\`\`\`json\n${JSON.stringify(value)}\n\`\`\``;
const refusal = (status: number, detail = "") => Response.json({ detail }, { status });
const job = { request_id: "7", status_url: "https://fal/7/status", response_url: "https://fal/7" };

/** `look` is what the model says of a photo, or how the service refuses it. */
async function openMini({
  look = fenced(dry),
  stored = {},
  initialUrl,
  network,
}: {
  look?: string | Response | Error;
  stored?: Record<string, string>;
  initialUrl?: string;
  network?: Record<string, unknown>;
} = {}) {
  const items = new Map(Object.entries(stored));
  const succeed = <Data,>(data: Data) => ({ ok: true, data }) as const;
  const mini = await renderMini(<App />, {
    permissions: ["CAMERA", "GALLERY"],
    initialUrl,
    actions: {
      getInternalPersistedItem: async () => succeed("granted"),
      getPersistedItem: async ({ key }) => succeed(items.get(key) ?? null),
      setPersistedItem: async ({ key, value }) => succeed(items.set(key, value) && null),
      removePersistedItem: async ({ key }) => succeed(items.delete(key) && null),
      getAllPersistedKeys: async () => succeed([...items.keys()]),
      createImageUploadLink: async () =>
        succeed({ targets: [{ url: "https://up.example/put", resourceUrl: "r", parameters: [] }] }) as never,
      completeImageUpload: async () =>
        succeed({
          files: [{ id: "1", fileStatus: "READY", image: { url: "https://up.example/1" } }],
        }) as never,
    },
    network: {
      MinisProductSearch: { productSearch: { nodes: [], pageInfo: { hasNextPage: false } } },
      "/minis/proxy": ({ prompt, output_format }: Record<string, unknown>) => {
        if (output_format) return refusal(500);
        if (prompt) return typeof look === "string" ? job : look;
        // How far the job is, and its result.
        return { status: "COMPLETED", output: look };
      },
      ...network,
    },
  });
  const called = (name: string) =>
    mini.calls.filter(({ action }) => action === name).map(({ parameters }) => parameters);
  return { ...mini, items, called };
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole("button", { name }));

let alerts: jest.SpyInstance;
beforeEach(() => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  jest.mocked(copyPhoto).mockResolvedValue(photo);
  alerts = jest.spyOn(Alert, "alert").mockReset();
  jest.spyOn(console, "log").mockImplementation(() => undefined);
});

test("a link opens what was shared, above the home screen", async () => {
  const answers: unknown[] = [new TypeError("Failed to fetch"), { content: [] }];
  await openMini({
    initialUrl: "https://tovo.example/mini/glimmet?public_id=7",
    network: { MinisContentItems: () => answers.shift() },
  });
  await press("Try again");
  await screen.findByText("This card is no longer there.");
  await press("Find out about your skin");
  await screen.findByText("Take a photo");
});

test("what a model gets wrong is left out, and the rest is shown", async () => {
  const garbled = {
    ...dry,
    generalDescription: ["It loses water."],
    skinConcerns: "Tightness",
    productRecommendations: [null, { recommendations: "Oat" }],
    skinRoutine: { morning: [null, { product: 7 }, step] },
    skincareTips: { one: "Shower warm." },
  };
  await openMini({ look: fenced(garbled) });
  await press("Choose a photo");
  await screen.findByText(dry.shortDescription);
  screen.getByText("Gentle cleanser");
  expect(screen.queryByText("Identified Skin Concerns")).toBeNull();
});

test.each([
  ["Received invalid response from analysis service. Please try again.", ""],
  ["Could not process analysis results. Please try again.", `Sure! ${JSON.stringify(dry)}`],
  ["Incomplete analysis results. Please try again with a clearer picture.", fenced({ ...dry, skinType: "" })],
  [
    "Incomplete analysis results. Please try again with a clearer picture.",
    fenced({ ...dry, skinType: ["Dry", "Sensitive"] }),
  ],
  ["Please take a clear picture of your face", "No person detected"],
  ["Please take a clear picture of your face", refusal(422, "No person detected")],
  ["Too many requests. Please try again in a few minutes.", refusal(429)],
  ["Server error. Please try again later.", refusal(503, "timeout")],
  ["Analysis took too long. Please try again.", refusal(404, "network timeout")],
  ["Network error. Please check your internet connection.", new TypeError("Failed to fetch")],
  ["Error analyzing image. Please try again.", refusal(418)],
])("a failed analysis leads back, with: %s", async (message, look) => {
  const { called } = await openMini({ look });
  await press("Choose a photo");
  await screen.findByText("Take a photo");
  expect(called("showErrorToast")).toEqual([{ message }]);
});

test("an answer that comes late takes no page from who has begun anew", async () => {
  const waiting: ((answer: unknown) => void)[] = [];
  const { called } = await openMini({
    network: {
      "/minis/proxy": ({ prompt, output_format }: Record<string, unknown>) =>
        output_format ? refusal(500) : prompt ? job : new Promise((resolve) => waiting.push(resolve)),
    },
  });
  const answer = async (turn: number, output: string) => {
    await waitFor(() => expect(waiting.length).toBeGreaterThan(turn));
    await act(async () => waiting[turn]?.({ status: "COMPLETED", output }));
  };
  await press("Choose a photo");
  await press("Go back");
  await press("Choose a photo");
  await waitFor(() => expect(waiting).toHaveLength(2));
  await answer(0, "Nonsense");
  await screen.findByText("Looking at your skin");
  expect(called("showErrorToast")).toEqual([]);
  // Nobody asks for the first one's result.
  expect(waiting).toHaveLength(2);
  await answer(1, "");
  await answer(2, fenced(dry));
  await screen.findByText(dry.shortDescription);
});

const saved = (day: number) => {
  const date = `2026-03-0${day}T09:00:00.000Z`;
  return [`analysis:${date}`, JSON.stringify({ date, result: dry, imageUri: "data:," })] as const;
};
const six = Object.fromEntries([1, 2, 3, 4, 5, 6].map(saved));
const days = (items: Map<string, string>) =>
  [...items.keys()]
    .filter((key) => key.startsWith("analysis:2026-03"))
    .map((key) => Number(key.slice(17, 19)));

test("a seventh analysis takes the oldest one's place, once the user agrees", async () => {
  const { items } = await openMini({ stored: six });
  await press("Choose a photo");
  const answerWith = (text: string) => {
    const [title, , buttons] = alerts.mock.lastCall ?? [];
    expect(title).toBe("Maximum Analyses Reached");
    return act(async () => buttons.find((button: { text: string }) => button.text === text).onPress());
  };
  await press("Save");
  await press("Save");
  expect(alerts).toHaveBeenCalledTimes(1);
  await answerWith("Cancel");
  expect(items.size).toBe(6);

  await press("Save");
  await answerWith("Save Anyway");
  expect(alerts.mock.lastCall?.[0]).toBe("Analysis Saved");
  expect(days(items)).toEqual([2, 3, 4, 5, 6]);
  expect(items.size).toBe(6);
  expect(screen.getByRole("button", { name: "Saved" })).toBeDisabled();
});

test("an analysis whose photo can't be kept is not saved, and can be tried again", async () => {
  jest.mocked(copyPhoto).mockRejectedValueOnce(new Error("Gone"));
  const { items } = await openMini();
  await press("Choose a photo");
  await press("Save");
  expect(alerts.mock.lastCall?.[0]).toBe("Save Failed");
  await press("Save");
  expect(items.size).toBe(1);
});

test("the history has the newest first, passes over what it can't read, and deletes", async () => {
  const { items } = await openMini({
    stored: { ...Object.fromEntries([saved(1), saved(4)]), "analysis:2026-03-02": "{", "bg-removed:a": "b" },
  });
  await press("History");
  const shown = async () => (await screen.findAllByText(/^Mar /)).map(({ props }) => props.children);
  expect(await shown()).toEqual(["Mar 4, 2026", "Mar 1, 2026"]);
  await press("Delete the analysis from Mar 4, 2026");
  await act(async () => alerts.mock.lastCall?.[2][1].onPress());
  expect(await shown()).toEqual(["Mar 1, 2026"]);
  expect(days(items)).toEqual([1, 2]);
  await press(/Dry skin/);
  await screen.findByText(/^Analysis from Sunday, March 1, 2026 at /);
});

async function openShareCard() {
  let finish = (_address: string) => {};
  jest.mocked(capturePicture).mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  const shareableUrl = "https://tovo.example/mc/7";
  const mini = await openMini({
    network: {
      "image/jpeg;base64,AAAA": new Response("AAA"),
      "/put": {},
      MinisContentCreate: {
        contentCreate: { content: { __typename: "Content", id: "7", shareableUrl }, userErrors: [] },
      },
    },
  });
  await press("Choose a photo");
  await press("Share");
  await screen.findByText("Share your result");
  const interactions = () =>
    mini.called("reportInteraction").map((sent) => (sent as { interactionType: string }).interactionType);
  return {
    ...mini,
    interactions,
    finishPicture: () => act(async () => finish("data:image/jpeg;base64,AAAA")),
  };
}

test("a card is shared once, with its link, however often the button is pressed", async () => {
  const { requests, interactions, finishPicture } = await openShareCard();
  await press("Share");
  await press("Share");
  await finishPicture();
  expect(requests.filter(({ name }) => name === "MinisContentCreate").map(({ sent }) => sent)).toEqual([
    {
      title: "Dry Skin Analysis",
      imageUrl: "https://up.example/1",
      description: dry.generalDescription,
      visibility: ["LINKABLE"],
    },
  ]);
  await waitFor(() => expect(interactions()).toContain("share_success"));
});

test("who has left a card meets no share sheet elsewhere", async () => {
  const { requests, interactions, finishPicture } = await openShareCard();
  await press("Share");
  await press("Go back");
  await finishPicture();
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("MinisContentCreate"));
  await act(async () => undefined);
  expect(interactions()).not.toContain("share");
});

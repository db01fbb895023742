import { act, screen, userEvent } from "@testing-library/react-native";
import { useEffect, useState } from "react";
import * as Reanimated from "react-native-reanimated";
import { filePart, pickPhoto } from "@/platform/imagePicker";
import { share } from "@/platform/share";
import { capturePicture } from "@/platform/viewCapture";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";
import { manifest } from "./manifest";

jest.mock("@/platform/imagePicker");
jest.mock("@/platform/share");
jest.mock("@/platform/viewCapture");
jest.spyOn(console, "log").mockImplementation();

// The library's double keeps no values and never reacts. Without motion the deck rests as soon as it may.
const makeValue = Reanimated.useSharedValue;
jest
  .spyOn(Reanimated, "useSharedValue")
  .mockImplementation((initial) => useState(() => makeValue(initial))[0] as never);
jest.spyOn(Reanimated, "useReducedMotion").mockReturnValue(true);
jest.spyOn(Reanimated, "useAnimatedReaction").mockImplementation((prepare, react) =>
  useEffect(() => {
    const frames = setInterval(() => react(prepare(), null), 10);
    return () => clearInterval(frames);
  }),
);

const photo = { path: "file:///me.jpg", mime: "image/jpeg", size: 9, width: 3, height: 3 };
beforeEach(() => {
  jest.mocked(pickPhoto).mockResolvedValue(photo);
  jest.mocked(filePart).mockResolvedValue(new Blob(["photo"]));
  jest.mocked(capturePicture).mockResolvedValue("file:///result.jpg");
  jest.mocked(share).mockReset().mockResolvedValue("shared");
});

const image = { __typename: "Image", url: "https://tovo.example/me.jpg" };
const content = { __typename: "Content", publicId: "abc", title: "Deep Winter", image };

type Stage = NonNullable<Parameters<typeof renderMini>[1]>;

const actions = {
  getInternalPersistedItem: async () => ({ ok: true, data: "granted" }),
  createImageUploadLink: async () => ({
    ok: true,
    data: { targets: [{ url: "https://tovo.example/upload", resourceUrl: "r", parameters: [] }] },
  }),
  completeImageUpload: async () => ({
    ok: true,
    data: { files: [{ id: "1", fileStatus: "READY", image }] },
  }),
} as unknown as Stage["actions"];

/** Each question about the cut-out gets all that any of them asks for. */
const cutOut = {
  status: "COMPLETED",
  status_url: "https://fal.example/s",
  response_url: "https://fal.example/r",
  image: { url: "https://tovo.example/cut-out.png" },
};
const winter = { recommended_season_palette: { variation: "Deep", season: "Winter" } };

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole("button", { name }));

async function choosePhoto(network: Stage["network"]) {
  const { permissions } = manifest;
  const mini = await renderMini(<App />, {
    permissions,
    actions,
    network: { "/upload": {}, "/minis/proxy": cutOut, ...network },
  });
  await press("Get started");
  await press("Choose a photo");
  return mini;
}

const subjects = (calls: { action: string; parameters?: unknown }[]) =>
  calls
    .filter(({ action }) => action === "reportImpression")
    .map(({ parameters }) => Object.values(parameters as object).join(" "));

test("a photo leads to its season, and that to a link that others can open", async () => {
  const { requests, calls } = await choosePhoto({
    "/minis/color_analyst/generate_palette": winter,
    MinisContentCreate: {
      contentCreate: { content: { ...content, shareableUrl: "https://tovo.example/mc/abc" }, userErrors: [] },
    },
  });
  await press("Share");
  await act(() => new Promise((done) => setTimeout(done, 700)));
  expect(share).toHaveBeenCalledWith({
    message: "Check out my seasonal palette: Deep Winter https://tovo.example/mc/abc",
    failOnCancel: true,
  });
  const { sent } = requests.find(({ name }) => name === "MinisContentCreate") ?? {};
  expect(sent).toEqual({ title: "Deep Winter", imageUrl: image.url, visibility: ["LINKABLE"] });
  expect(subjects(calls)).toEqual(["share_button_tapped share_button_tapped Results"]);
  await screen.findByRole("button", { name: "Share" });
});

test("a link that the server refuses opens no share sheet, and the result comes back", async () => {
  const userErrors = [{ code: "INVALID", message: "No" }];
  await choosePhoto({
    "/minis/color_analyst/generate_palette": winter,
    MinisContentCreate: { contentCreate: { content, userErrors } },
  });
  await press("Share");
  await screen.findByText("Creating your link…");
  await act(() => new Promise((done) => setTimeout(done, 700)));
  await screen.findByRole("button", { name: "Share" });
  expect(share).not.toHaveBeenCalled();
});

test("a photo whose season can't be found gets another try, without being sent again", async () => {
  const answers = [{ recommended_season_palette: { variation: "soft", season: "winter" } }, winter];
  const { requests } = await choosePhoto({
    "/minis/color_analyst/generate_palette": () => answers.shift(),
    // No picture that could be shown.
    "/minis/proxy": { ...cutOut, image: { url: 7 } },
  });
  await screen.findByText("Failed to analyze your photo. Please try again.");
  await press("Try again");
  await screen.findByRole("button", { name: "About Deep Winter" });
  expect(requests.filter(({ url }) => url.endsWith("/upload"))).toHaveLength(1);
});

test("a link opens somebody's result, if need be at the second try, and from there one's own start, once", async () => {
  const answers = [new Error("Down"), { content: [content] }];
  const { calls } = await renderMini(<App />, {
    initialUrl: "https://tovo.example/mini/prismora?public_id=abc",
    network: { MinisContentItems: () => answers.shift() },
  });
  await press("Try again");
  await press("Find your color now");
  await screen.findByRole("button", { name: "Get started" });
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(screen.queryByText("Find your color now")).toBeNull();
  expect(subjects(calls)).toEqual([
    "color_share_link_viewed abc SharedContent",
    "find_color_button_tapped find_color_button_tapped SharedContent",
  ]);
});

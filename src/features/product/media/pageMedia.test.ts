import { filterSupportedMedia, type MediaImage, type MediaItem } from "./mediaItems";
import { computeMedia, deriveMaxAspectRatioFromMedia, modelSourceOf } from "./pageMedia";

const image = (id: string, width = 0, height = 0, url = `https://cdn.example/${id}.png?width=9`) =>
  ({ __typename: "StorefrontMediaImage", id, image: { url, width, height } }) as unknown as MediaItem;
const video = (format: string) =>
  ({
    __typename: "StorefrontVideo",
    id: "film",
    sources: [{ format, width: 1000, height: 900 }],
  }) as unknown as MediaItem;
const model = (...formats: string[]) =>
  ({
    __typename: "StorefrontModel3d",
    id: "model",
    modelSources: formats.map((format) => ({ format, url: `https://cdn.example/${format}` })),
  }) as unknown as MediaItem;
const variant = (name: string) =>
  ({
    variantImage: { id: `variant-${name}`, image: { url: `https://cdn.example/${name}.png?width=500` } },
  }) as never as Parameters<typeof computeMedia>[1][number];

test.each([
  ["nothing", [], 0.5],
  ["unknown sizes", [image("a")], 1],
  ["a tall picture", [image("a", 1000, 2000)], 1.22],
  ["a wide picture", [image("a", 1000, 300)], 0.5],
  ["the tallest of several", [image("a", 10, 8), image("b", 10, 11)], 1.1],
  ["a film", [image("a", 10, 8), video("mp4")], 0.9],
  ["a film of unknown form", [image("a", 10, 8), video("webm")], 0.8],
])("the carousel is as high as %s needs", (_case, media, expected) => {
  expect(deriveMaxAspectRatioFromMedia(media)).toBe(expected);
});

test.each([
  [
    "the chosen variant's picture leads, the others' stay away",
    [image("red"), image("blue"), image("box")],
    "blue",
    ["blue", "box"],
  ],
  [
    "a variant's picture that the product lacks leads too",
    [image("box"), model("glb")],
    "green",
    ["variant-green", "box"],
  ],
  ["no variant has a picture", [image("red"), video("mp4")], undefined, ["film"]],
  ["nothing would be left", [image("red")], undefined, ["red"]],
])("%s", (_case, media, chosen, expected) => {
  const variants = ["red", "blue"].map(variant);
  const shown = computeMedia(media, variants, chosen ? variant(chosen).variantImage : null);
  expect(shown.map(({ id }) => id)).toEqual(expected);
});

test("the picture that stood there while the product loaded isn't drawn anew", () => {
  const [placeholder] = filterSupportedMedia([
    image("preloadimage", 10, 10, "https://cdn.example/red.png?width=390"),
  ]);
  const shown = computeMedia([image("red"), image("box")], [], null, placeholder as MediaImage);
  expect(shown.map(({ id }) => id)).toEqual(["red", "box"]);
  expect(shown[0]).toMatchObject({ placeholderId: "preloadimage", image: (placeholder as MediaImage).image });
});

test("a model needs both of its forms", () => {
  expect(modelSourceOf([model("GLB"), model("other")])).toBeNull();
  expect(modelSourceOf([model("GLB", "USDZ")])).toEqual({
    glb: "https://cdn.example/GLB",
    usdz: "https://cdn.example/USDZ",
  });
});

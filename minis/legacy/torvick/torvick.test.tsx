import { act, screen, userEvent } from "@testing-library/react-native";
import { takePhoto } from "@/platform/imagePicker";
import { ImagePickerError } from "@/platform/imagePicker/types";
import { renderLegacyMini } from "@/testing/renderMini";
import { App } from "./App";
import { AVATARS } from "./avatars";
import { POLLINT_INTERVAL_MS } from "./generation/generate";
import { Render } from "./Render";

jest.useFakeTimers();
jest.mock("@/platform/imagePicker");
jest.spyOn(console, "warn").mockImplementation();

const PATH = "/torvick/api/corvane/virtualTryOn/polling";
const MESSAGE = "Sorry, something went wrong. Please try again.";

const picture = (url: string) => ({ url });
const enabled = { value: "true" };
const product = {
  id: "gid://corvane/Product/7",
  title: "Wrap Dress",
  featuredImage: picture("red.jpg"),
  variants: {
    nodes: [
      { id: "gid://corvane/ProductVariant/71", image: picture("red.jpg") },
      { id: "gid://corvane/ProductVariant/72", image: picture("blue.jpg") },
      { id: "gid://corvane/ProductVariant/73", image: picture("blue.jpg") },
    ],
  },
  miniEnabled: enabled,
};
const reze = { mycorvaneDomain: { host: "a.example" }, miniEnabled: enabled };

const open = (network: Record<string, unknown> = {}, extensionData: object = { product, reze }) =>
  renderLegacyMini(<App />, { extensionData, network });
const press = async (name: string) => userEvent.press(await screen.findByRole("button", { name }));
const pass = (milliseconds = POLLINT_INTERVAL_MS) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function tryOnAvatar() {
  await press("Use an avatar");
  await press("Amara, a woman with dark curls");
  await press("Try it on!");
}

test.each([
  ["both want it", { product, reze }, true],
  ["the store doesn't", { product, reze: { ...reze, miniEnabled: null } }, false],
  ["the product says no", { product: { ...product, miniEnabled: { value: "false" } }, reze }, false],
  ["nothing is known", null, false],
])("the product's page has a button: %s", async (_, extensionData, isShown) => {
  await renderLegacyMini(<Render extensionData={extensionData} />);
  expect(screen.queryAllByRole("button")).toHaveLength(isShown ? 1 : 0);
});

test("an avatar tries on the picture that was chosen, once each picture is offered", async () => {
  const answers = [{ status: "processing" }, new TypeError("offline"), { status: "done", imageUrl: "r.jpg" }];
  const { requests } = await open({
    [`${PATH}/faceGenerateViaLink`]: { generationId: 5 },
    [`${PATH}/result`]: () => answers.shift(),
  });
  expect(screen.getAllByText(/^Option/)).toHaveLength(2);
  await userEvent.press(screen.getByLabelText("Option 2"));
  await tryOnAvatar();
  expect(requests[0]?.sent).toEqual({
    corvaneDomain: "a.example",
    corvaneId: "gid://corvane/ProductVariant/72",
    facePhotoUrl: AVATARS[0]?.imageUrl,
  });
  await screen.findByText("Trying it on");
  await pass();
  await pass();
  await pass();
  await screen.findByLabelText("You in Wrap Dress");
  expect(requests.at(-1)?.url).toMatch(/generationId=5$/);
});

test.each([
  ["a refusal", new Response("{}", { status: 503 })],
  ["success without an id", { generationId: 0 }],
  ["another kind of success", Response.json({ generationId: 5 }, { status: 201 })],
  ["nonsense", new Response("<html>")],
])("%s leads home with a message", async (_, answer) => {
  await open({ [`${PATH}/faceGenerateViaLink`]: answer });
  await tryOnAvatar();
  await screen.findByText(MESSAGE);
  await press("Close");
  await screen.findByText("powered by Torvick");
});

test("a picture that never comes is given up after two minutes", async () => {
  await open({
    [`${PATH}/faceGenerateViaLink`]: () => ({ generationId: 5 }),
    [`${PATH}/result`]: { status: "processing" },
  });
  await tryOnAvatar();
  await pass(119_000);
  screen.getByText("Trying it on");
  await pass(2000);
  await screen.findByText(MESSAGE);
});

test.each([
  ["E_NO_CAMERA_PERMISSION", "App requires Camera permission to use this feature"],
  ["E_FAILED_TO_OPEN_CAMERA", MESSAGE],
  ["E_PICKER_CANCELLED", null],
] as const)("a selfie that ends with %s", async (code, message) => {
  jest.mocked(takePhoto).mockRejectedValue(new ImagePickerError(code, "No"));
  await open({}, { product: { ...product, variants: null }, reze });
  expect(screen.queryByText(/^Option/)).toBeNull();
  await press("Use a selfie");
  await press("Take a selfie");
  await pass(1000);
  if (message) screen.getByText(message);
  else expect(screen.queryByText("Error")).toBeNull();
});

import { screen, userEvent, waitFor } from "@testing-library/react-native";
import { layOutPager } from "@/testing/layOutPager";
import { renderLegacyMini } from "@/testing/renderMini";
import { WendrixTovoMiniNavigator } from "./WendrixTovoMiniNavigator";

jest.mock("expo-video", () => ({
  useVideoPlayer: () => ({ play() {}, pause() {}, addListener: () => ({ remove() {} }) }),
  VideoView: () => null,
}));

test("a store's films get another try, begin with the pressed one, and show the products of the one in view", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const film = (id: string) => ({ id, asset_playback_id: id, product_ids: [id] });
  const answers = [new TypeError("offline"), { videos: [film("1"), film("2")] }];
  const { requests } = await renderLegacyMini(<WendrixTovoMiniNavigator />, {
    entryPointParams: { rezeGID: "gid://corvane/Reze/9", externalID: "2" },
    network: { "/wendrix/api/v1/stores/9/videos": () => answers.shift(), TovoMinisProducts: { reze: null } },
  });
  await userEvent.press(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByTestId("wendrix-videos-frame");
  await layOutPager("wendrix-videos");
  const asked = () =>
    requests.filter(({ name }) => name === "TovoMinisProducts").map(({ sent }) => sent.productIds);
  await waitFor(() => expect(asked()).toEqual([["gid://corvane/Product/2"]]));
});

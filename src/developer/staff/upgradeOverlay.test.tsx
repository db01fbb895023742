import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useAppUpgradeMessage } from "@/app/containers/UpgradeAppOverlay";
import { setSpoofedAppVersion } from "@/network/links/apiIdHeaders";
import { renderApp } from "@/testing/renderApp";
import { UpgradeOverlayItem } from "./UpgradeOverlayItem";

const build = jest.requireMock<{ BUILD_IDENTIFIER: string }>("@/core/build");
jest.mock("@/core/build", () => ({ ...jest.requireActual("@/core/build") }));
afterEach(() => setSpoofedAppVersion(null));

function Tools() {
  useAppUpgradeMessage();
  return <UpgradeOverlayItem />;
}

async function open(own: string, isRefused = false) {
  build.BUILD_IDENTIFIER = own;
  const answer = { appVersionUpgrade: { required: false, recommended: false } };
  let asked = 0;
  const { requests } = await renderApp(<Tools />, {
    network: {
      AppVersionUpgrade: () => {
        asked += 1;
        return isRefused && asked === 3 ? new Error("down") : answer;
      },
    },
  });
  const versions = () =>
    requests
      .filter(({ name }) => name === "AppVersionUpgrade")
      .map(({ headers }) => headers.get("X-App-Version"));
  await waitFor(() => expect(versions()).toEqual([own]));
  const press = async (kind: string) =>
    act(async () => fireEvent.press(screen.getByText(`Show ${kind} upgrade`)));
  return { versions, press };
}

test.each([false, true])(
  "a recommended upgrade is asked for once as an older version (refused: %s)",
  async (isRefused) => {
    const own = "2.190.3-rc1";
    const { versions, press } = await open(own, isRefused);
    await press("recommended");
    await waitFor(() => expect(versions()).toEqual([own, own, "2.165.3"]));
    await press("recommended");
    await waitFor(() => expect(versions().slice(3)).toEqual([own, "2.165.3"]));
  },
);

test("a required one is asked for from then on; a version too low for a recommended one says so", async () => {
  const own = "2.24.0";
  const { versions, press } = await open(own);
  await press("recommended");
  expect(await screen.findByText(/^Cannot spoof app version/)).toBeOnTheScreen();
  expect(versions()).toEqual([own]);
  await press("required");
  await waitFor(() => expect(versions()).toEqual([own, "2.0.0"]));
});

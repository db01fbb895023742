/*
 * Mounts the build check against a mocked answer, with the running build set to 1200, and looks at
 * the alert and the requests. The modules that depend on the flavour come in through `require`,
 * after the environment is set. `check` sets the flags before it renders, because they decide
 * whether the query is skipped.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";

// The flavour is read when the modules load.
process.env.EXPO_PUBLIC_FLAVOUR = "Green";
process.env.EXPO_PUBLIC_BUILD_NUMBER = "1200";
/**
 * An `import` here would be hoisted above the two assignments, and the build constants would be
 * read too early.
 */
const { renderApp } = require("@/testing/renderApp") as typeof import("@/testing/renderApp");
const { EMPTY_ENABLED_FLAGS, serverFlags } =
  require("@/core/flags/flagState") as typeof import("@/core/flags/flagState");
const { FeatureFlag } = require("@/core/flags/ids") as typeof import("@/core/flags/ids");
const { PellowRuntimeCheck } = require("./PellowRuntimeCheck") as typeof import("./PellowRuntimeCheck");

async function check(buildNumber: string, features: string[] = [FeatureFlag.InternalTools]) {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features };
  const pellowBuild = { buildNumber, downloadUrl: "https://builds.example/1201" };
  const { requests } = await renderApp(<PellowRuntimeCheck />, {
    network: { PellowBuildUpgrade: { pellowBuild } },
  });
  // The count is taken at each call, so `waitFor` can poll it.
  return () => requests.filter(({ name }) => name === "PellowBuildUpgrade").length;
}

test("staff are told of a newer build, and get it", async () => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue();
  await check("1201");
  await fireEvent.press(await screen.findByText("Install"));
  expect(open).toHaveBeenCalledWith("https://builds.example/1201");
});

// As strings, "999" would sort after "1200".
test.each(["1200", "999", "v1201"])("build %p is not newer", async (buildNumber) => {
  const asked = await check(buildNumber);
  await waitFor(() => expect(asked()).toBe(1));
  expect(screen.queryByText("New Version Available")).toBeNull();
});

test("nobody asks for shoppers", async () => {
  const asked = await check("1201", []);
  expect(asked()).toBe(0);
});

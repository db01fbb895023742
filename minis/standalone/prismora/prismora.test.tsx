import { screen, userEvent } from "@testing-library/react-native";
import { renderMini } from "@/testing/renderMini";
import { App } from "./App";

const impressions = (calls: { action: string; parameters?: unknown }[]) =>
  calls.filter(({ action }) => action === "reportImpression").map(({ parameters }) => parameters);

test("a link opens somebody's result, and from there one's own start, once", async () => {
  const { calls } = await renderMini(<App />, {
    initialUrl: "https://tovo.example/mini/prismora?public_id=abc",
    network: {
      MinisContentItems: {
        content: [{ __typename: "Content", publicId: "abc", title: "Deep Winter", image: { url: "https://tovo.example/me.jpg" } }],
      },
    },
  });
  expect(await screen.findByText("Deep Winter", { includeHiddenElements: false })).toBeTruthy();
  await userEvent.press(await screen.findByRole("button", { name: "Find your color now" }));
  await screen.findByRole("button", { name: "Get started" });
  expect(screen.queryByText("Find your color now")).toBeNull();
  expect(impressions(calls)).toEqual([
    { subjectType: "color_share_link_viewed", subjectId: "abc", pageValue: "SharedContent" },
    {
      subjectType: "find_color_button_tapped",
      subjectId: "find_color_button_tapped",
      pageValue: "SharedContent",
    },
  ]);
});

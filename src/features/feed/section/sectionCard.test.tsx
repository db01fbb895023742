import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { FeedSectionProvider } from "@/features/feed/context/FeedSectionProvider";
import { registerFeedCard } from "@/features/feed/registry";
import { toFeedSections } from "@/features/feed/sections/toFeedSections";
import type { RezeVideo, SectionAction } from "@/features/feed/serverTypes";
import type { FeedSection } from "@/features/feed/types";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { AppThemeProvider, type ForcedTheme, useTheme } from "@/shared/components/theme/theme";
import { renderApp } from "@/testing/renderApp";
import { Section } from "./Section";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
registerFeedCard("OrderTrackerCard", ({ item }) => (
  <>
    <Text>{item.id}</Text>
    <Text>{`in ${useTheme().type}`}</Text>
  </>
));

const Stack = createExtendedNativeStackNavigator();
let navigation: TovoNavigation;
function Home({ section }: { section: FeedSection }) {
  navigation = useTovoNavigation();
  return (
    <FeedSectionProvider section={section}>
      <Section section={section} />
    </FeedSectionProvider>
  );
}

const mini = { handle: "quiz" };
const videos = ["1", "2"].map((id) => ({ videoUrl: `https://films.example/${id}.mp4` }) as RezeVideo);

test.each<[SectionAction, { opens?: object; isReported?: boolean }]>([
  [
    { __typename: "ResourceAction", label: "Offers", url: "tovoapp://offers" },
    { opens: { url: "tovoapp://offers" }, isReported: true },
  ],
  [{ __typename: "ResourceAction", label: "Write to us", url: "mailto:hello@example.com" }, {}],
  [
    { __typename: "MiniVideoCollectionV2EntryPoint", label: { text: "Quiz" }, mini },
    { opens: { name: "MiniApp", params: { id: "quiz" } }, isReported: true },
  ],
  [
    { __typename: "RezeVideoCollection", videos },
    { opens: { name: "RezeVideo", params: { videos, discoveryMethod: "VIDEO_DISCOVERY_METHOD_CLICKED" } } },
  ],
  [{ __typename: "RezeVideoCollection", videos: [] }, {}],
])("a press on a card with the action %j", async (action, { opens, isReported = false }) => {
  const links: object[] = [];
  urlNavigationFunction.navigate = async (link) => links.push(link);
  const [section] = toFeedSections([
    {
      __typename: "SingleSection",
      id: "s",
      action,
      displayHints: { options: ["ELEVATED"] },
      item: { __typename: "OrderTrackerCard", id: "card" },
    },
  ]) as [FeedSection];
  await renderApp(
    <Stack.Navigator>
      <Stack.Screen name="Home">{() => <Home section={section} />}</Stack.Screen>
      <Stack.Screen name="MiniApp">{() => null}</Stack.Screen>
      <Stack.Screen name="RezeVideo">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  reported.mockClear();
  await fireEvent.press(screen.getByText("card"));
  await act(async () => undefined);

  const route = navigation.getCurrentRoute();
  const opened = links[0] ?? (route?.name === "Home" ? undefined : route);
  if (opens) expect(opened).toMatchObject(opens);
  else expect(opened).toBeUndefined();
  const clicks = reported.mock.calls.filter(([event]) => event.type === "entity_recommendation_clicks");
  expect(clicks.length > 0).toBe(isReported);
});

test.each<[ForcedTheme, string | null, ForcedTheme]>([
  ["dark", "hsl(28, 60%, 92%)", "light"],
  ["light", "hsl(28, 60%, 20%)", "dark"],
  ["dark", null, "dark"],
  ["light", null, "light"],
])(
  "on a %s page the contents of a card in the colour %s are %s",
  async (page, backgroundColorHsl, contents) => {
    const [section] = toFeedSections([
      {
        __typename: "SingleSection",
        id: "s",
        displayHints: { options: ["ELEVATED"], backgroundColorHsl },
        item: { __typename: "OrderTrackerCard", id: "card" },
      },
    ]) as [FeedSection];
    await renderApp(
      <AppThemeProvider forceTheme={page}>
        <FeedSectionProvider section={section}>
          <Section section={section} />
        </FeedSectionProvider>
      </AppThemeProvider>,
    );
    expect(screen.getByText(`in ${contents}`)).toBeTruthy();
  },
);

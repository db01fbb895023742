/*
 * Shows one page of the component gallery at a time, in a light or dark theme, chosen by buttons
 * or at first by the route. The page's name decides what is drawn: it is looked up in two tables
 * of components, then compared with a fixed name, and what remains is a feed. Components are
 * loaded when first drawn, with a spinner until they arrive. Page and theme are local state, so a
 * later change of the route's `initialSelection` doesn't move a screen that is already mounted.
 */
import { type ComponentType, lazy, type ReactElement, Suspense, useState } from "react";
import { ScrollView } from "react-native";
import { isPublicFacingApp } from "@/core/build";
import { miniLoaders } from "@/features/minis/catalogue";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { feedIds } from "./feedIds";

/**
 * Several entries share this module. `lazy` expects a default export, so each wraps the named one
 * it needs.
 */
const sampleViews = () => import("@/developer/samples/sampleViews");

/** A new family of components adds its page here. */
const pages: { readonly [name: string]: ComponentType } = {
  foundation: lazy(() => import("./foundation")),
  buttons: lazy(() => import("./buttons")),
  forms: lazy(() => import("./forms")),
  headers: lazy(() => import("./headers")),
  pictures: lazy(() => import("./pictures")),
  overlays: lazy(() => import("./overlays")),
  lists: lazy(() => import("./lists")),
  rows: lazy(() => import("./rows")),
  badges: lazy(() => import("./badges")),
  search: lazy(() => import("./search")),
  states: lazy(() => import("./states")),
  wallet: lazy(() => import("./wallet")),
  rewards: lazy(() => import("./rewards")),
  notifications: lazy(() => import("./notifications")),
  "entry-points": lazy(() => import("./entryPoints")),
  orders: lazy(async () => ({ default: (await sampleViews()).OrdersGallery })),
  product: lazy(async () => ({ default: (await sampleViews()).ProductGallery })),
};
/** These scroll by themselves, and the choices of page and theme with them. */
const scrollingPages: { readonly [name: string]: ComponentType<{ above: ReactElement }> } = {
  "sticky-feed": lazy(() => import("./StickyFeedGallery")),
  cards: lazy(async () => ({ default: (await sampleViews()).CardsGallery })),
  minis: lazy(() => import("./minis/MinisGallery")),
  "legacy-minis": lazy(() => import("./minis/LegacyMinisGallery")),
  "legacy-blocks": lazy(() => import("./minis/LegacyBlocksGallery")),
};
const AgentSearchGallery = lazy(() => import("./AgentSearchGallery"));
/**
 * This and the next one need an id or handle cut from the page's name, which the tables have no
 * place for.
 */
const FeedGallery = lazy(() => import("./FeedGallery"));
const MiniPage = lazy(() => import("./minis/MiniPage"));
const AGENT_SEARCH = "agent-search";
const FEED = "feed-";
/**
 * The dash matters: "mini-wardly" is the mini "wardly", while "minis" doesn't match and stays a
 * page of the table.
 */
const MINI = "mini-";
/**
 * Both the order of the buttons and the list of names that a route may open.
 */
const pageNames = [
  ...Object.keys(pages),
  ...feedIds.map((id) => FEED + id),
  AGENT_SEARCH,
  ...Object.keys(scrollingPages),
  ...Object.keys(miniLoaders).map((handle) => MINI + handle),
];
const themes = ["light", "dark"] as const;

interface Props {
  /** A page and its theme, such as "buttons--dark"; the link `storybook/buttons/dark` opens it. */
  route: { params?: { initialSelection?: string; url?: string } };
}

/** The design system, with every piece in all its variants and states. Builds for the public show nothing. */
export function GalleryScreen({ route }: Props) {
  const { tabBarPaddingAnimationStyle } = useBottomTabBarContext();
  // "buttons--dark" gives "buttons" and "dark". A single dash doesn't split, so
  // "entry-points--dark" works as well. Without a selection both parts fall back to the defaults
  // below.
  const [initialPage = "", initialTheme] = route.params?.initialSelection?.split("--") ?? [];
  // Unknown names must be stopped here, because the last case below takes whatever is left for a
  // feed and cuts off its prefix unchecked.
  const [page, setPage] = useState(pageNames.includes(initialPage) ? initialPage : "foundation");
  const [theme, setTheme] = useState(themes.find((name) => name === initialTheme) ?? "light");
  const Page = pages[page];
  const ScrollingPage = scrollingPages[page];
  // Handed as an element to pages that scroll by themselves, so that they can place it inside
  // their own list. The other table's pages get it in a `ScrollView`, which would hinder a
  // virtualized list in working out its visible rows.
  const choices = (
    <Box paddingBottom="section-gap">
      <Choice names={pageNames} chosen={page} onChoose={setPage} />
      <Choice names={themes} chosen={theme} onChoose={setTheme} />
    </Box>
  );

  // A mini is drawn without the choices, the forced theme and the tab bar's padding. In a public
  // build the condition fails, and the return below then draws just an empty box.
  if (page.startsWith(MINI) && !isPublicFacingApp()) {
    return (
      <Suspense fallback={<FullscreenSpinner />}>
        <MiniPage handle={page.slice(MINI.length)} initialUrl={route.params?.url} />
      </Suspense>
    );
  }
  // The feed's `key` mounts it afresh for each feed page, so no state passes from one feed to the
  // next.
  return (
    <AppThemeProvider forceTheme={theme}>
      <ReanimatedBox flex={1} backgroundColor="bg" style={tabBarPaddingAnimationStyle}>
        {!isPublicFacingApp() && (
          <Suspense fallback={<FullscreenSpinner />}>
            {Page ? (
              <ScrollView>
                {choices}
                <Page />
              </ScrollView>
            ) : ScrollingPage ? (
              <ScrollingPage above={choices} />
            ) : page === AGENT_SEARCH ? (
              <AgentSearchGallery />
            ) : (
              <FeedGallery key={page} feedId={page.slice(FEED.length)} above={choices} />
            )}
          </Suspense>
        )}
      </ReanimatedBox>
    </AppThemeProvider>
  );
}

interface ChoiceProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

/**
 * `Name` ties the three props together: with `themes`, `onChoose` can only be called with "light"
 * or "dark", which is what `setTheme` accepts.
 */
const Choice = <Name extends string>({ names, chosen, onChoose }: ChoiceProps<Name>) => (
  <HStack flexWrap="wrap" gap="space-12" paddingHorizontal="screen-margin" paddingTop="space-16">
    {names.map((name) => (
      <Button
        key={name}
        size="s"
        variant={name === chosen ? "secondary" : "tertiary"}
        text={name}
        accessibilityState={{ selected: name === chosen }}
        onPress={() => onChoose(name)}
      />
    ))}
  </HStack>
);

import { lazy, Suspense, useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "@/shared/components/buttons/Button";
import { HStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

/** A new family of components adds its page here. */
const pages = {
  foundation: lazy(() => import("./foundation")),
  buttons: lazy(() => import("./buttons")),
  pictures: lazy(() => import("./pictures")),
  overlays: lazy(() => import("./overlays")),
  lists: lazy(() => import("./lists")),
  badges: lazy(() => import("./badges")),
  states: lazy(() => import("./states")),
};
type PageName = keyof typeof pages;

/** The design system, with every piece in all its variants and states. */
export function GalleryScreen() {
  const [shown, setShown] = useState<PageName>("foundation");
  const Page = pages[shown];
  return (
    <ScrollView>
      <HStack flexWrap="wrap" gap="space-12" padding="screen-margin">
        {(Object.keys(pages) as PageName[]).map((name) => (
          <Button
            key={name}
            size="s"
            variant={name === shown ? "secondary" : "tertiary"}
            text={name}
            accessibilityState={{ selected: name === shown }}
            onPress={() => setShown(name)}
          />
        ))}
      </HStack>
      <Suspense fallback={<FullscreenSpinner />}>
        <Page />
      </Suspense>
    </ScrollView>
  );
}

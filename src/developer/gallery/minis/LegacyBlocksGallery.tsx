import { Box, Button } from "@app/minis-legacy-sdk";
import { MiniStage } from "@app/minis-legacy-sdk/stage";
import {
  CrossMerchantShoppableVideos,
  ShoppablePosts,
  ShoppableVideos,
  shoppablePostsFixture,
  shoppableVideosFixture,
} from "@app/minis-legacy-sdk/templates";
import { MINIS_SANDBOX_REZE_GID } from "@app/minis-sdk";
import { type ComponentProps, type ReactNode, useState } from "react";
import { GalleryRow, GallerySection } from "./GallerySection";
import { GalleryStage } from "./GalleryStage";
import { LegacyBundleViews } from "./LegacyBundleViews";
import { LegacyCardBlockViews } from "./LegacyCardBlockViews";
import { LegacyCollectionViews } from "./LegacyCollectionViews";
import { useStageSession } from "./useStageSession";

const caption =
  "Three days on the river, two nights under the stars, and one canoe that carried it all. We packed light, ate well " +
  "and got wet only once, when the youngest of us wanted to see what a fish thinks of a sandwich. 🛶 Next year again.";

const posts = shoppablePostsFixture.map((post, index) => ({
  ...post,
  rezeId: MINIS_SANDBOX_REZE_GID,
  description: [caption, "Downhill.", undefined, caption.slice(0, 200)][index],
}));
const later = async () => posts.map((post) => ({ ...post, externalId: `later-${post.externalId}` }));

const films = [
  ...shoppableVideosFixture,
  {
    externalId: "missing",
    videoUrl: "https://films.example/none.mp4",
    fallbackImageUrl: shoppableVideosFixture[0]?.fallbackImageUrl,
    relatedProductsIds: [],
  },
];

type Opened = Pick<ComponentProps<typeof MiniStage>, "entryPoint" | "entryPointParams">;

const fromHome: Opened = {
  entryPoint: { location: "HOME_FEED", type: "IMAGE_COLLECTION_V2" },
  entryPointParams: { externalID: "3" },
};

const templates: { readonly [name: string]: { screen: ReactNode; opened?: Opened } } = {
  "films of many stores": { screen: <CrossMerchantShoppableVideos items={films} />, opened: fromHome },
  "films of a store": { screen: <ShoppableVideos items={films} rezeId={MINIS_SANDBOX_REZE_GID} /> },
  "posts of many stores": {
    screen: (
      <ShoppablePosts
        initialItems={posts}
        fetchMoreByProductIds={later}
        fetchMoreByRezeId={later}
        rezeId={MINIS_SANDBOX_REZE_GID}
      />
    ),
    opened: fromHome,
  },
  "posts of a store": { screen: <ShoppablePosts initialItems={posts} rezeId={MINIS_SANDBOX_REZE_GID} /> },
};

/** The legacy SDK's blocks, and the screens that it has for whole minis. A new family of blocks adds its section. */
export default function LegacyBlocksGallery({ above }: { above: ReactNode }) {
  const [opened, setOpened] = useState("");
  const template = templates[opened];
  if (template) return <Template {...template} close={() => setOpened("")} />;
  return (
    <GalleryStage Stage={MiniStage} above={above}>
      <Box backgroundColor="backgrounds-regular" padding="gutter" gap="section">
        <GallerySection name="whole screens">
          <GalleryRow>
            {Object.keys(templates).map((name) => (
              <Button key={name} variant="secondary" text={name} onPress={() => setOpened(name)} />
            ))}
          </GalleryRow>
        </GallerySection>
        <LegacyCardBlockViews />
        <LegacyBundleViews />
        <LegacyCollectionViews />
      </Box>
    </GalleryStage>
  );
}

interface TemplateProps {
  screen: ReactNode;
  opened?: Opened;
  close: () => void;
}

function Template({ screen, opened, close }: TemplateProps) {
  const session = useStageSession();
  if (!session) return null;
  return (
    <MiniStage session={session} {...opened}>
      {screen}
      <Button variant="tertiary" text="Back to the gallery" onPress={close} />
    </MiniStage>
  );
}

import { Box } from "@app/minis-legacy-sdk";
import { type ExtensionTarget, ImageCollection, VideoCollection } from "@app/minis-legacy-sdk/blocks";
import { MinisParamsProvider } from "@app/minis-legacy-sdk/host";
import { shoppableVideosFixture } from "@app/minis-legacy-sdk/templates";
import type { ReactNode } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GallerySection } from "./GallerySection";

const pictures = Array.from({ length: 12 }, (_, index) => ({
  image: { url: `${CDN_ORIGIN}/cdn/category-${index + 1}` },
}));
const films = [...shoppableVideosFixture, ...shoppableVideosFixture].map(
  ({ videoUrl, fallbackImageUrl, externalId }) => ({
    video: { url: videoUrl },
    fallbackImage: { url: fallbackImageUrl ?? "" },
    externalId,
  }),
);

/** Blocks with pictures and films, as pages of stores and products have them. */
export const LegacyCollectionViews = () => (
  <>
    {[2, 5, 8, 12].map((count) => (
      <GallerySection key={count} name={`${count} pictures`}>
        <InPage target="tovo.store.block.render">
          <ImageCollection items={pictures.slice(0, count)} />
        </InPage>
      </GallerySection>
    ))}
    <GallerySection name="pictures and films on a product's page">
      <InPage target="tovo.product.block.render">
        <ImageCollection items={pictures} layout="CAROUSEL" title="Seen at home" />
        <VideoCollection items={films} />
      </InPage>
    </GallerySection>
  </>
);

const InPage = ({ target, children }: { target: ExtensionTarget; children: ReactNode }) => (
  <MinisParamsProvider
    miniAppID="sample"
    environment="production"
    extensionContext={{ extensionTarget: target }}
  >
    <Box>{children}</Box>
  </MinisParamsProvider>
);

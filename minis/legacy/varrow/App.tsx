/*
 * Hands the shared video viewer its list and the means to lengthen it. The films from the entry
 * point come first, those fetched from the partner are appended, and the whole is sorted around
 * the film that was pressed before it is mapped to the viewer's fields.
 */
import { Box, type MiniCollectionItem, minisFetch, useMinisParams } from "@app/minis-legacy-sdk";
import { ShoppableVideos, sortInitialItems } from "@app/minis-legacy-sdk/templates";
import { PARTNERS } from "@app/minis-platform/partners";
import { useMemo, useState } from "react";
import { StatusBar } from "react-native";

/** The films that the mini was opened with, and once some more of the same product or store. */
export function App() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const { rezeGID = "", productGID = "", externalID } = entryPointParams ?? {};
  const location = entryPoint?.location ?? "";
  const given = entryPoint?.collectionItems;
  const [more, setMore] = useState<readonly MiniCollectionItem[]>();
  // With 1 and 2 given, 2 pressed, and 2 and 3 fetched, the viewer gets 2, 1, 3.
  const videos = useMemo(
    () => sortInitialItems([...(given ?? []), ...(more ?? [])], externalID).map(toShoppableVideo),
    [given, more, externalID],
  );

  async function fetchMore() {
    // Any list that has arrived, even an empty one, ends the fetching. A failure throws before
    // `setMore`, so the next call asks again.
    if (more) return;
    const response = await minisFetch(`${PARTNERS.varrow}/1/mini/more`, {
      method: "POST",
      headers: { Accept: "application/json", "Content-Type": "application/json" },
      body: JSON.stringify({ location, owner_id: location === "PRODUCT_PAGE" ? productGID : rezeGID }),
    });
    const { result } = await response.json();
    // An error answer can be valid JSON too, so the list itself is checked and not just the
    // parsing.
    if (!Array.isArray(result)) throw new Error(`No list of videos came, with status ${response.status}`);
    setMore(result);
  }

  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      <StatusBar barStyle="light-content" />
      <ShoppableVideos items={videos} rezeId={rezeGID} fetchMore={fetchMore} />
    </Box>
  );
}

const toShoppableVideo = ({ externalId, video, fallbackImage, relatedProducts }: MiniCollectionItem) => ({
  externalId: externalId ?? "",
  videoUrl: video?.embeddedUrl ?? "",
  fallbackImageUrl: fallbackImage?.url,
  relatedProductsIds: (relatedProducts ?? []).map(({ productId }) => productId),
});

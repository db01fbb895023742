import { filmsOf } from "../../samples/films.mts";
import { filmItems, placeOf, rezeGid } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "yarrowby",
  name: "Tovo Live",
  description:
    "Connect live with your favorite brands, experience conversational commerce and buy right on screen.",
  partnerName: "Yarrowby",
  icon: { hue: 20, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Velvet Meridian");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniEventCardV2EntryPoint",
        location,
        title: "Live on Friday: the winter gowns",
        notificationTopic: "live-reminders",
        scopedEntity: rezeGid(page.store),
      },
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "Shows to watch again" },
        items: filmItems(filmsOf(page.store).slice(0, 3)),
      },
    ];
  },
};
export default mini;

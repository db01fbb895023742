import { filmsOf } from "../../samples/films.mts";
import { filmItems, placeOf, rezeGid } from "../collections.mts";
import type { SampleMini, WayIn } from "../places.mts";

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
    const shows: WayIn = {
      __typename: "MiniVideoCollectionV2EntryPoint",
      location,
      label: { text: "Shows to watch again" },
      // The last one is wide.
      items: filmItems(filmsOf(page.store).slice(0, 4)),
    };
    if (page.product) return [shows];
    return [
      {
        __typename: "MiniEventCardV2EntryPoint",
        location,
        title: "Live now: six pieces, 15% off",
        notificationTopic: "live-reminders",
        scopedEntity: rezeGid(page.store),
      },
      shows,
    ];
  },
};
export default mini;

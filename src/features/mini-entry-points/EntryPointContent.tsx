import { ImageCollection } from "./collections/ImageCollection";
import { VideoCollection } from "./collections/VideoCollection";
import { useEntryPointContext } from "./context";
import { DefaultCard } from "./DefaultCard";
import { EventCard } from "./event-card/EventCard";
import { Link } from "./Link";

/** The view of the entry point around it. Orders draw their offers themselves. */
export function EntryPointContent() {
  const { entryPoint } = useEntryPointContext();
  switch (entryPoint.__typename) {
    case "MiniLinkEntryPoint":
      return <Link />;
    case "MiniDefaultCardEntryPoint":
      return <DefaultCard />;
    case "MiniEventCardV2EntryPoint":
      return <EventCard />;
    case "MiniImageCollectionEntryPoint":
    case "MiniImageCollectionV2EntryPoint":
      return <ImageCollection />;
    case "MiniVideoCollectionEntryPoint":
    case "MiniVideoCollectionV2EntryPoint":
      return <VideoCollection />;
    default:
      return null;
  }
}

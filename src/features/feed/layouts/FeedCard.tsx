import { type FeedCardProps, registeredFeedCard } from "@/features/feed/registry";

/** A card of a section, by its kind. Kinds without a view draw nothing. */
export function FeedCard(props: FeedCardProps) {
  const Card = registeredFeedCard(props.item.__typename);
  return Card ? <Card {...props} /> : null;
}

// Orders, carts, minis and the agent draw cards and footers of the feed, and themselves lean on the feed. So they
// register their views here, and `src/app/` loads the registrations.
import type { ComponentType } from "react";
import type { ContentNodeKind, SectionFooter } from "./serverTypes";
import type { ContentNode } from "./types";

export interface FeedCardProps<Kind extends ContentNodeKind = ContentNodeKind> {
  item: ContentNode<Kind>;
  /** In points. */
  width: number;
  index: number;
  /** How many cards the section has. */
  listLength: number;
}

export interface SectionFooterProps<Name extends SectionFooter["__typename"] = SectionFooter["__typename"]> {
  footer: SectionFooter<Name>;
}

const cards = new Map<string, ComponentType<FeedCardProps>>();
const footers = new Map<string, ComponentType<SectionFooterProps>>();

export function registerFeedCard<Kind extends ContentNodeKind>(
  kind: Kind,
  Card: ComponentType<FeedCardProps<Kind>>,
) {
  cards.set(kind, Card as ComponentType<FeedCardProps>);
}

/** The view for a card of that kind; nothing is drawn for a kind without one. */
export const registeredFeedCard = (kind: string) => cards.get(kind);

export function registerSectionFooter<Name extends SectionFooter["__typename"]>(
  name: Name,
  Footer: ComponentType<SectionFooterProps<Name>>,
) {
  footers.set(name, Footer as ComponentType<SectionFooterProps>);
}

export const registeredSectionFooter = (name: string) => footers.get(name);

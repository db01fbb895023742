import type { ReactNode } from "react";
import { useConst } from "@/core/state/hooks";
import { CollapsibleContainer } from "./CollapsibleContainer";
import { CollapsibleContext } from "./CollapsibleContext";
import { CollapsibleManager } from "./CollapsibleManager";
import { CollapsibleTrigger } from "./CollapsibleTrigger";

interface CollapsibleProps {
  /** The phone remembers by it whether the user has collapsed this. */
  id: string;
  children?: ReactNode;
}

/**
 * Content that the user can fold away: `Collapsible.Trigger` is the row that does it, and `Collapsible.Container`
 * holds what goes.
 */
export function Collapsible(props: CollapsibleProps) {
  // A list that reuses its rows hands in another id.
  return <CollapsibleProvider key={props.id} {...props} />;
}

function CollapsibleProvider({ id, children }: CollapsibleProps) {
  const manager = useConst(() => new CollapsibleManager(id));
  return <CollapsibleContext value={manager}>{children}</CollapsibleContext>;
}

Collapsible.Container = CollapsibleContainer;
Collapsible.Trigger = CollapsibleTrigger;
/** What stays, whatever the user does. */
Collapsible.PassBy = ({ children }: { children?: ReactNode }) => children;

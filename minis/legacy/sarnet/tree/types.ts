// What the partner's page sends for a screen.
import type { CallbackId } from "./session";

export type NodeId = number | string;

export interface ElementNode {
  /** Unique among its siblings. With it a view stays the same from one tree to the next. */
  id: NodeId;
  type: string;
  props?: Record<string, unknown>;
  children?: RemoteNode[];
  hooks?: HookEntry[];
}

interface TextNode {
  type: "text";
  props: { text: string };
  id?: undefined;
}

export type RemoteNode = ElementNode | TextNode;

export interface HookEntry {
  id: NodeId;
  type: string;
  arg?: unknown;
}

export interface ScreenNode extends ElementNode {
  type: "Stack.Screen";
  /** The rest is for the navigator. */
  props: { component: CallbackId; name: string };
}

export const isText = (node: RemoteNode): node is TextNode => node.type === "text";
export const isScreen = (node: RemoteNode): node is ScreenNode => node.type === "Stack.Screen";

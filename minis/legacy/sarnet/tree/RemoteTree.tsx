import { type ComponentType, createContext, type ReactNode, useContext, useMemo } from "react";
import {
  type ElementNode,
  type HookEntry,
  isScreen,
  isText,
  type NodeId,
  type RemoteNode,
  type ScreenNode,
} from "./types";

// biome-ignore lint/suspicious/noExplicitAny: what a piece takes is between it and the page.
export type Components = Readonly<Record<string, ComponentType<any>>>;
// biome-ignore lint/suspicious/noExplicitAny: as above.
export type Hooks = Readonly<Record<string, (argument: any) => void>>;

interface Tree {
  components: Components;
  hooks: Hooks;
  /** What the page has drawn for `Dynamic` parts, by their ids. */
  dynamic: ReadonlyMap<NodeId, RemoteNode>;
}

export const TreeContext = createContext<Tree>({ components: {}, hooks: {}, dynamic: new Map() });
/** Of the nearest element around. */
export const ElementIdContext = createContext<NodeId | undefined>(undefined);

interface Props {
  children: ElementNode;
  components: Components;
  hooks: Hooks;
}

/** Draws a screen that the page has described. */
export function RemoteTree({ children: root, components, hooks }: Props) {
  const tree = useMemo(() => ({ components, hooks, dynamic: findDynamic(root) }), [root, components, hooks]);
  return (
    <TreeContext value={tree}>
      <RemoteElement>{root}</RemoteElement>
    </TreeContext>
  );
}

function findDynamic(root: RemoteNode, found = new Map<NodeId, RemoteNode>()) {
  if (isText(root)) return found;
  const [content] = root.children ?? [];
  if (root.type === "dynamic" && content) found.set(root.id, content);
  for (const child of root.children ?? []) findDynamic(child, found);
  return found;
}

export function RemoteElement({ children: node }: { children: RemoteNode }): ReactNode {
  const { components } = useContext(TreeContext);
  if (isText(node)) return node.props.text;
  // `Dynamic` draws its content, wherever the page has put it.
  if (node.type === "dynamic") return null;
  const Component = find(components, node.type, "element");
  const { id, type, props, hooks = [], children = [] } = node;
  const screens: { navigatorChildren?: ScreenNode[] } =
    type === "Stack.Navigator" ? { navigatorChildren: children.filter(isScreen) } : {};
  // They are siblings in one list, and each kind has ids of its own.
  const content = [
    ...hooks.map((entry) => <RemoteHook key={`hook ${entry.id}`}>{entry}</RemoteHook>),
    ...children
      .filter((child) => !isScreen(child))
      .map((child, position) => (
        <RemoteElement key={isText(child) ? `text ${position}` : `element ${child.id}`}>
          {child}
        </RemoteElement>
      )),
  ];
  return (
    <ElementIdContext value={id}>
      <Component {...props} {...screens}>
        {content.length ? content : undefined}
      </Component>
    </ElementIdContext>
  );
}

function RemoteHook({ children: { type, arg } }: { children: HookEntry }) {
  const { hooks } = useContext(TreeContext);
  return <HookRunner key={type} useEntry={find(hooks, type, "hook")} argument={arg} />;
}

function HookRunner({ useEntry, argument }: { useEntry: (argument: unknown) => void; argument: unknown }) {
  useEntry(argument);
  return null;
}

function find<Type>(types: Readonly<Record<string, Type>>, type: string, kind: string): Type {
  const found = Object.hasOwn(types, type) ? types[type] : undefined;
  if (!found) throw new Error(`Unknown ${kind} type: ${type}`);
  return found;
}

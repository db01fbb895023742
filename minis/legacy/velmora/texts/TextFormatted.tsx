import { Text } from "@app/minis-legacy-sdk";
import { StyleSheet, View, type ViewProps } from "react-native";
import { type BlockAttributes, getStyles, getTextAlign, type InlineContent, type TextNode } from "./richText";
import { replaceVariables, useVariables, type Variables } from "./variables";

interface Props extends Pick<ViewProps, "onLayout"> {
  block: InlineContent;
  name?: string;
  /** The rest is cut off. */
  height?: number;
  /** Of each paragraph. */
  numberOfLines?: number;
}

/** A partner's text with its styles, lists and variables. */
export function TextFormatted({ block, name, height, numberOfLines, onLayout }: Props) {
  const shared = { name, variables: useVariables() };
  return (
    <View style={[styles.column, { height }]} onLayout={onLayout}>
      {block.content?.map((node, index) => {
        const Block = isList(node) ? List : Paragraph;
        return (
          <Block
            key={keyOf(index)}
            {...shared}
            node={node}
            attributes={node.attrs}
            numberOfLines={numberOfLines}
          />
        );
      })}
    </View>
  );
}

/** Documents come once and whole: their nodes never change places. */
const keyOf = (index: number) => `node-${index}`;

const isList = ({ type }: TextNode) => Boolean(type?.includes("List"));

interface NodeProps {
  node: TextNode;
  /** Of the outermost block: its line height holds for all in it. */
  attributes: BlockAttributes | null | undefined;
  /** The whole text's. */
  name?: string;
  variables: Variables;
}

const Run = ({ node, attributes, name, variables }: NodeProps) => (
  <Text {...getStyles(node, attributes, name)}>{replaceVariables(node.text ?? "", variables)}</Text>
);

const Paragraph = ({ node, numberOfLines, ...shared }: NodeProps & { numberOfLines?: number }) => (
  <Text
    // Lines are at least as high as their paragraph's own text would be.
    {...getStyles(node.content?.[0], shared.attributes, shared.name)}
    textAlign={getTextAlign(shared.attributes?.alignment)}
    numberOfLines={numberOfLines}
  >
    {node.content
      ? node.content.map((child, index) =>
          child.type === "text" ? (
            <Run key={keyOf(index)} {...shared} node={child} />
          ) : (
            <Item key={keyOf(index)} {...shared} node={child} marker={`${index + 1}.`} />
          ),
        )
      : "\u00a0"}
  </Text>
);

const List = ({ node, ...shared }: NodeProps) => (
  <View style={styles.list}>
    {node.content?.map((item, index) => (
      <Item
        key={keyOf(index)}
        {...shared}
        node={item}
        marker={node.type === "bulletList" ? "•" : `${index + 1}.`}
      />
    ))}
  </View>
);

const Item = ({ node, marker, ...shared }: NodeProps & { marker: string }) => (
  <View style={styles.item}>
    <Text {...getStyles(node, shared.attributes, shared.name)} minWidth={20}>
      {marker}{" "}
    </Text>
    <View style={styles.content}>
      {node.content?.map((block, index) =>
        isList(block) ? (
          <List key={keyOf(index)} {...shared} node={block} />
        ) : (
          <Text key={keyOf(index)} {...getStyles(block.content?.[0], shared.attributes, shared.name)}>
            {block.content?.map((run, position) => (
              <Run key={keyOf(position)} {...shared} node={run} />
            ))}
          </Text>
        ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { overflow: "hidden" },
  list: { maxWidth: "80%", marginLeft: 8 },
  item: { flexDirection: "row" },
  content: { maxWidth: "95%", flexShrink: 1 },
});

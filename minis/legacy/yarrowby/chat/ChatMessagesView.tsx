/*
 * Draws the chat over the film as a list that is anchored at its bottom edge. The messages come in
 * oldest first, are turned round, and go to an inverted list, which puts its first item lowest.
 * Names and texts both pass through `TextOnFilm`, which adds a glow-like shadow and is exported
 * for other text that lies on the picture.
 */
import { Box, Icon, Text, type TextProps, useTheme } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import { FlatList, type StyleProp, type ViewStyle } from "react-native";
import type { ChatMessage } from "../player/events";

interface Props {
  /** The newest last. */
  messages?: readonly ChatMessage[];
  style?: StyleProp<ViewStyle>;
}

const keyOf = ({ timetoken }: ChatMessage) => timetoken;

/** The comments on the film, the newest at the bottom. */
export function ChatMessagesView({ messages = [], style }: Props) {
  // The copy matters: `reverse` works in place and would reorder the caller's array. From [a, b,
  // c] the list gets [c, b, a] and draws c lowest.
  const newestFirst = useMemo(() => [...messages].reverse(), [messages]);
  return (
    <FlatList
      inverted
      data={newestFirst}
      keyExtractor={keyOf}
      renderItem={({ item }) => <Comment message={item} />}
      fadingEdgeLength={32}
      showsVerticalScrollIndicator={false}
      style={style}
    />
  );
}

const Comment = ({ message: { displayName, isChannelOwner, text } }: { message: ChatMessage }) => (
  <Box paddingVertical="xxs">
    <Box flexDirection="row" alignItems="center" gap="xxs" opacity={0.8}>
      <TextOnFilm variant="bodySmallBold" flexShrink={1}>
        {displayName}
      </TextOnFilm>
      {isChannelOwner && <Icon name="check-filled" size="xxs" color="foregrounds-contrasting" />}
    </Box>
    <TextOnFilm variant="bodySmall">{text}</TextOnFilm>
  </Box>
);

/** Legible over any picture. */
export function TextOnFilm(props: TextProps) {
  // This is read from the theme on each render, so the shadow follows a change of theme. The
  // caller's props are spread after the default colour and can replace it, while `props.style` is
  // merged behind the shadow and leaves it in place unless it sets the same fields.
  const textShadowColor = useTheme().colors["opaque-black"];
  return (
    <Text
      color="foregrounds-contrasting"
      {...props}
      style={[
        { textShadowColor, textShadowOffset: { width: 0, height: 0 }, textShadowRadius: 4 },
        props.style,
      ]}
    />
  );
}

/*
 * Lays out a recommendation: its blocks in a list, over the theme's colour and picture. It also
 * hands the response's answers, messages and theme down by context, from where the texts inside
 * the blocks recall them.
 */
import { ImageBox, SafeAreaView } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { QuizBasicContext } from "../contexts";
import type { ResponseRecord } from "../records";
import { Block } from "./Block";

export function Response({ response }: { response: ResponseRecord }) {
  const { messages, answers, theme, blocks } = response;
  // Keeps the same object until one of the three changes; a new one at each render would render
  // all readers of the context again.
  const context = useMemo(() => ({ messages, answers, theme }), [messages, answers, theme]);
  // A percentage: 40 becomes 0.4, and none shows the picture in full.
  const { url, opacity = 100 } = theme?.attachment ?? {};
  return (
    <QuizBasicContext value={context}>
      <SafeAreaView style={{ flex: 1, backgroundColor: theme?.colors?.background }}>
        {url && (
          <ImageBox source={{ uri: url }} style={[StyleSheet.absoluteFill, { opacity: opacity / 100 }]} />
        )}
        <View style={{ flex: 1, paddingTop: 30 }}>
          <FlatList
            data={blocks}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <Block block={item} />}
            showsVerticalScrollIndicator={false}
            removeClippedSubviews
          />
        </View>
      </SafeAreaView>
    </QuizBasicContext>
  );
}

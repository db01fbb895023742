import { Button, ProductCard, Spinner, Text, useSafeAreaInsets } from "@app/minis-sdk";
import { useEffect } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useProductQueries } from "../analysis/useProductQueries";
import { useAppNavigation } from "../useAppNavigation";

interface Props {
  queries: readonly string[];
  /** Hears how many there are, once all searches are over. */
  onFound: (count: number) => void;
  onTryAgain: () => void;
}

export function FoundProducts({ queries, onFound, onTryAgain }: Props) {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { products, isLoading, hasFailed } = useProductQueries({ queries });
  const count = isLoading ? 0 : products.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told once.
  useEffect(() => {
    if (count) onFound(count);
  }, [count]);

  if (!isLoading && !products.length) {
    return hasFailed ? (
      <Notice text="The products didn’t load." buttonText="Try again" onPress={onTryAgain} />
    ) : (
      <Notice
        text="Nothing here looks like your photo."
        buttonText="Try another photo"
        onPress={() => navigation.popTo("HomeScreen")}
      />
    );
  }
  return (
    <FlatList
      data={products}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <ProductCard product={item} sectionId="IMAGE_SEARCH" />
        </View>
      )}
      contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}
      ListFooterComponent={isLoading ? LoadingBlock : undefined}
    />
  );
}

const LoadingBlock = () => (
  <View style={styles.loading}>
    <Spinner size="large" />
    <Text variant="caption" style={styles.caption}>
      Finding products
    </Text>
  </View>
);

const Notice = ({ text, buttonText, onPress }: { text: string; buttonText: string; onPress: () => void }) => (
  <View style={styles.notice}>
    <Text variant="bodyLarge" textAlign="center">
      {text}
    </Text>
    <Button variant="secondary" text={buttonText} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 12 },
  // The last one of an odd number is as wide as the others.
  cell: { width: "50%", paddingHorizontal: 4 },
  loading: { width: "100%", height: 200, alignItems: "center", justifyContent: "center", gap: 12 },
  caption: { color: "#757575" },
  notice: { alignItems: "center", gap: 16, padding: 32 },
});

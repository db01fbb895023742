/*
 * Lets the user pick up to five favourites from a grid and starts a podcast about them. The
 * selection lives in this screen: a press on a tile toggles its product, the new selection gives
 * each tile its number and the button its title, and the button hands the selection to the
 * generating screen. Without favourites to show, a spinner, a failure notice or the empty page
 * takes the grid's place.
 */
import {
  Button,
  Grid,
  Image,
  resizeImageUrlForPixelRatio,
  Spinner,
  Text,
  Touchable,
  useMinisDimensions,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { colors } from "../look";
import { ScreenHeader } from "../ScreenHeader";
import { TurnBadge } from "../TurnBadge";
import type { FavoriteProduct } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { GenerateButton } from "./GenerateButton";
import { FavoritesNotLoaded } from "./HomeScreen";
import { NoFavoritesScreen } from "./NoFavoritesScreen";
import { useFavoriteProducts } from "./useFavoriteProducts";
import { MOST_PRODUCTS, useSelectedProducts } from "./useSelectedProducts";

/** Where the user picks what they want to hear about, and who talks about it. */
export function ProductSelectionScreen() {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { favoriteProducts, loading, hasFailed, refetch } = useFavoriteProducts();
  // Kept in the order of picking: the place in this array gives a tile its number, and the array
  // is handed on as it is.
  const { selectedProducts, toggleProductSelection } = useSelectedProducts();
  // At 0 the button is disabled and reads "Choose up to 5"; at 3 it reads "Create podcast (3)".
  const count = selectedProducts.length;
  // A list that is there wins over loading, so it stays in view while the query is busy. With an
  // empty list, loading and failure have to be ruled out before the page for no favourites is
  // right.
  return (
    <View style={styles.page}>
      <ScreenHeader title="Choose favorites">
        <Button
          text="Voices"
          variant="primary-subdued"
          onPress={() => navigation.navigate("VoiceSettings")}
        />
      </ScreenHeader>
      {favoriteProducts.length ? (
        <>
          <Grid
            data={favoriteProducts}
            // Rows draw again when something else is picked.
            extraData={selectedProducts}
            renderItem={({ item }) => (
              <Tile
                product={item}
                turn={selectedProducts.findIndex(({ productId }) => productId === item.productId) + 1}
                isFull={count === MOST_PRODUCTS}
                onPress={() => toggleProductSelection(item)}
              />
            )}
            contentContainerStyle={styles.list}
          />
          <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
            <GenerateButton
              title={count ? `Create podcast (${count})` : `Choose up to ${MOST_PRODUCTS}`}
              disabled={!count}
              onPress={() => navigation.navigate("Generating", { selectedProducts })}
            />
          </View>
        </>
      ) : loading ? (
        <View style={styles.loading}>
          <Spinner size="large" />
        </View>
      ) : hasFailed ? (
        <FavoritesNotLoaded onTryAgain={refetch} />
      ) : (
        <NoFavoritesScreen />
      )}
    </View>
  );
}

interface TileProps {
  product: FavoriteProduct;
  /** 0 if it isn't picked. */
  turn: number;
  /** No more can be picked. */
  isFull: boolean;
  /**
   * Toggles: pressing a picked tile takes it out, and the later picks each move up by one.
   */
  onPress: () => void;
}

/**
 * `turn` is the place in the selection plus one. The first pick is found at 0 and gets 1; a
 * product that isn't picked is found at -1 and gets 0, which hides the badge.
 */
function Tile({ product: { productTitle, productImage }, turn, isFull, onPress }: TileProps) {
  // Only for the size of the picture that is asked for, 195 in a window 390 wide. It doesn't set
  // the width of the tile.
  const width = useMinisDimensions().width / 2;
  // Once five are picked only the others are blocked. A picked tile still takes a press, or the
  // user could never swap one for another.
  const isDisabled = isFull && !turn;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={productTitle}
      aria-checked={turn > 0}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={onPress}
      style={isDisabled && styles.disabled}
    >
      <View style={[styles.picture, turn > 0 && styles.picked]}>
        {productImage !== "" && (
          <Image
            source={{ uri: resizeImageUrlForPixelRatio(productImage, width) }}
            style={StyleSheet.absoluteFill}
          />
        )}
        {turn > 0 && (
          <View style={styles.turn}>
            <TurnBadge turn={turn} />
          </View>
        )}
      </View>
      <Text fontSize={14} lineHeight={20} numberOfLines={2} style={styles.title}>
        {productTitle}
      </Text>
    </Touchable>
  );
}

/**
 * The picture has a border of 3 even when it isn't picked, in white, so that picking changes just
 * the colour and nothing shifts.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { padding: 16, paddingTop: 4 },
  loading: { flex: 1, alignItems: "center", justifyContent: "center" },
  footer: { paddingTop: 12 },
  picture: {
    aspectRatio: 1,
    borderRadius: 16,
    borderWidth: 3,
    borderColor: "#FFFFFF",
    overflow: "hidden",
    backgroundColor: "#FFFFFF",
  },
  picked: { borderColor: colors.plate },
  turn: { position: "absolute", top: 8, right: 8 },
  title: { marginTop: 6, color: colors.ink },
  disabled: { opacity: 0.5 },
});

/*
 * Shows a title, a description and a sideways row of product cards. The quiz service sends only
 * ids, so the products themselves are fetched by gid and matched to the entries again. The
 * entries, not the fetched products, decide the order of the row. An empty result leaves a
 * message, and a missing one adds a button to fetch again.
 */
import {
  Box,
  Button,
  ProductCard,
  TouchableProduct,
  useMinisParams,
  useProducts,
} from "@app/minis-legacy-sdk";
import { useContext } from "react";
import { FlatList, useWindowDimensions } from "react-native";
import { QuizBasicContext } from "../contexts";
import { HtmlText, TEXT_COLOR } from "../HtmlText";
import type { ProductEntry } from "../records";

const colorStyle = `color: ${TEXT_COLOR};`;
const NO_RESULTS =
  "Based on your answers, we need a little more time to give you our recommendations. Please get in touch with us.";
const gidOf = ({ id }: ProductEntry) => `gid://corvane/Product/${id}`;

interface Props {
  products?: ProductEntry[];
  title?: string;
  description?: string;
}

export function ProductsFlatList({ products: entries = [], title, description }: Props) {
  // Follows the window when it is turned. At 400 wide a card is 240 by 360.
  const width = 0.6 * useWindowDimensions().width;
  const rezeId = useMinisParams().entryPointParams?.rezeGID;
  // Provided by the response around it; without a text of its own there, NO_RESULTS is shown.
  const { messages } = useContext(QuizBasicContext);
  const { loading, products, refetch } = useProducts(entries.map(gidOf), rezeId);
  // Hides the title too until there is something to show. Products that are already there stay
  // visible while they are fetched again.
  if (loading && !products) return null;
  return (
    <>
      <HtmlText
        text={title}
        surround="h2"
        style={`margin-bottom: ${description ? "15px" : "35px"};${colorStyle}`}
      />
      <HtmlText text={description} style={`margin-bottom: 35px;font-size: 18px;${colorStyle}`} />
      {products?.length ? (
        <FlatList
          horizontal
          data={entries}
          keyExtractor={({ id }) => String(id)}
          showsHorizontalScrollIndicator={false}
          style={{ margin: -16 }}
          renderItem={({ item }) => {
            const product = products.find(({ id }) => id === gidOf(item));
            // An entry whose product wasn't found leaves no card, and the rest of the row stays.
            if (!product) return null;
            return (
              <Box borderRadius="l" padding="xs" style={{ width, height: 1.5 * width }}>
                <TouchableProduct
                  product={product}
                  includedProductVariantGIDs={item.variants?.map(
                    ({ variant_id }) => `gid://corvane/ProductVariant/${variant_id}`,
                  )}
                >
                  <ProductCard rezeId={rezeId ?? ""} product={product} />
                </TouchableProduct>
              </Box>
            );
          }}
        />
      ) : (
        <>
          <HtmlText
            text={messages?.noResults ?? NO_RESULTS}
            style={`margin-bottom: 50px; font-size: 18px;${colorStyle}`}
          />
          {!products && <Button variant="secondary" text="Try again" onPress={() => void refetch()} />}
        </>
      )}
    </>
  );
}

/** As the server sends it. */
export function productCard(id: string) {
  const image = (name: string) => ({
    __typename: "Image",
    url: `https://cdn.example/${id}/${name}.jpg`,
    altText: "A teapot",
    thumbhash: "1QcSHQRnh493V4dIh4eXh1h4kJUI",
    width: 1080,
    height: 1080,
  });
  const price = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
  return {
    __typename: "ProductCard",
    displayHints: { options: ["TITLE", "PRICE"], lastPurchased: null },
    overlayItems: [
      { kind: "OFFER", position: "TOP_LEFT" },
      { kind: "FAVOURITE", position: "BOTTOM_RIGHT" },
    ],
    product: {
      __typename: "DiscoveryProduct",
      id,
      title: "Glazed teapot",
      url: `https://store.example/products/${id}`,
      price: price("42.00"),
      originalPrice: price("49.00"),
      images: [image("1"), image("2"), image("3")],
      reze: {
        __typename: "Reze",
        id: `store-${id}`,
        name: "Saffron Shelf",
        visualTheme: { id, logoImage: image("logo") },
      },
      reviewAnalytics: { averageRating: 4.5, count: 120 },
      productLists: [],
    },
  };
}

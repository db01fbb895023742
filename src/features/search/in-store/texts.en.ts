export default {
  Discovery: { ModularSearch: { Collection: "Collection" } },
};

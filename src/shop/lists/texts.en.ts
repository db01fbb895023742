export default {
  Favorites: {
    Button: { Add: "Add %{productTitle} to favorites", Remove: "Remove %{productTitle} from favorites" },
  },
  ProductLists: {
    UnsaveConfirmationSheet: {
      Title: "Remove from favorites?",
      Body: "This product stays in your other lists.",
      Delete: "Remove",
      Cancel: "Cancel",
    },
  },
};

export default {
  Favorites: {
    Button: { Add: "Add %{productTitle} to favorites", Remove: "Remove %{productTitle} from favorites" },
    ErrorAdding: "We couldn't save this. Please try again.",
    ErrorMoving: "We couldn't move this to your favorites. Please try again.",
    ErrorRemoving: "We couldn't remove this. Please try again.",
    Removed: { Text: "Removed from favorites", Undo: "Undo" },
  },
  ProductLists: {
    Errors: { Create: "We couldn't create your collection. Please try again." },
    UnsaveConfirmationSheet: {
      Title: "Remove from favorites?",
      Body: "This product stays in your other lists.",
      Delete: "Remove",
      Cancel: "Cancel",
    },
  },
};

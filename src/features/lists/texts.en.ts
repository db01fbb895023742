export default {
  Favorites: {
    Button: { Add: "Add %{productTitle} to favorites", Remove: "Remove %{productTitle} from favorites" },
    Empty: {
      CTA: "Go shopping",
      productsTab: {
        primaryText: "Nothing saved yet",
        secondaryText: "Tap the heart on a product you like, and you'll find it here.",
      },
    },
    ErrorAdding: "We couldn't save this. Please try again.",
    ErrorMoving: "We couldn't move this to your favorites. Please try again.",
    ErrorRemoving: "We couldn't remove this. Please try again.",
    Removed: { Text: "Removed from favorites", Undo: "Undo" },
    Title: "Favorites",
  },
  ProductLists: {
    AddToProductListSheet: { DefaultListTitle: "Favorites" },
    AddedTo: "Added to %{name}",
    CollaboratorsSheet: {
      InviteButton: "Invite others",
      Owner: "Owner",
      RemoveA11yLabel: "Remove %{name}",
      Someone: "Someone",
      Title: "People in this collection",
    },
    CollaboratorText: { Contributors: { one: "1 person", other: "%{count} people" } },
    DeleteProductListSheet: {
      Title: "Delete this collection?",
      Body: "It disappears for everyone who shares it.",
      Delete: "Delete",
      Cancel: "Cancel",
    },
    Errors: {
      Create: "We couldn't create your collection. Please try again.",
      Invite: "We couldn't get an invite link. Please try again.",
      Leave: "We couldn't take you out of this collection. Please try again.",
      Remove: "We couldn't delete this collection. Please try again.",
      RemoveCollaborator: "We couldn't remove this person. Please try again.",
      Update: "We couldn't save your changes. Please try again.",
    },
    LeaveListSheet: { Leave: "Leave collection", SuccessToast: "You left %{collectionName}" },
    ManageInvitationsSheet: { ResetInviteLink: { Title: "Reset invite link" } },
    NameSheet: {
      Create: "Create",
      CreateTitle: "New collection",
      EditTitle: "Edit collection",
      Name: "Name",
      Public: "Public",
      PublicDescription: "Anyone with the link can see it",
      Save: "Save",
    },
    ProductListDetailsScreen: {
      Empty: {
        Title: "Nothing in here yet",
        Description: "Products you add to this collection show up here.",
      },
      Error: {
        Title: "This collection isn't available",
        Description: "It may be private or no longer exist.",
      },
      OverflowA11yLabel: "More options",
      ShareA11yLabel: "Share collection",
    },
    RemoveCollaboratorSheet: { SuccessToast: "%{collaboratorName} was removed" },
    ResetInviteSheet: { ResetTokenSuccess: "The old invite link no longer works" },
    UnsaveConfirmationSheet: {
      Title: "Remove from favorites?",
      Body: "This product stays in your other lists.",
      Delete: "Remove",
      Cancel: "Cancel",
    },
  },
};

export default {
  Pay: {
    Approval: {
      Title: "Is this purchase yours?",
      Description: "Somebody is paying with your wallet. Approve it only if that’s you.",
      Where: "Store",
      Amount: "Amount",
      Location: "From",
      Confirm: "Yes, approve",
      Deny: "No, it isn’t mine",
      Store: "the store",
      Confirmed: "You approved your purchase at %{store}",
      Denied: "You refused the purchase at %{store}",
    },
  },
};

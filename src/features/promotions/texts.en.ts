export default {
  Promotions: {
    Claimed: "You’ve claimed %{amount} in Tovo Cash",
    Done: "You’ve claimed this reward",
  },
};

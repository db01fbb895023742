export default {
  Store: { FollowButton: { Follow: "Follow", Following: "Following" } },
  MerchantCard: { LongPressAction: { Follow: "Follow store", Unfollow: "Unfollow store" } },
};

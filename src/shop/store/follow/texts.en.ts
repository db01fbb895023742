export default {
  Store: { FollowButton: { Follow: "Follow", Following: "Following" } },
};

/*
 * Holds the action words that buyer events carry, and turns a favourites interaction into the
 * action it amounts to.
 */
import { InteractionType } from "../vocabulary";

export const FollowAction = { FOLLOW: "follow", UNFOLLOW: "unfollow" } as const;
/**
 * Shares its name with the constant, so one import serves as value and as type.
 */
export type FollowAction = (typeof FollowAction)[keyof typeof FollowAction];

/**
 * The function below yields only the first two, and any interaction it does not know counts as
 * unfavorited. The list actions have to be named by the caller.
 */
export type FavoriteActionType =
  | "FAVORITE_ACTION_FAVORITED"
  | "FAVORITE_ACTION_UNFAVORITED"
  | "FAVORITE_ACTION_ADDED_TO_PRODUCT_LIST"
  | "FAVORITE_ACTION_REMOVED_FROM_PRODUCT_LIST";

/** Undoing the removal of a favourite saves it again. */
export const createFavoriteActionType = (interaction: string): FavoriteActionType =>
  interaction === InteractionType.FavoritesFavorite || interaction === InteractionType.FavoritesUndoFavorite
    ? "FAVORITE_ACTION_FAVORITED"
    : "FAVORITE_ACTION_UNFAVORITED";

export type VideoAction =
  | "VIDEO_ACTION_STARTED"
  | "VIDEO_ACTION_RESUMED"
  | "VIDEO_ACTION_PAUSED"
  | "VIDEO_ACTION_ENDED"
  | "VIDEO_ACTION_SKIPPED"
  | "VIDEO_ACTION_EXITED"
  | "VIDEO_ACTION_MUTED";

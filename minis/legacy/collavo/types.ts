import type { NavigatorScreenParams } from "@react-navigation/native";
import type { CanvasItem, Draft, Transforms } from "./board";

/** Of the bar at the lower end. */
export type Tabs = {
  Feed: undefined;
  Profile: undefined;
  /** What was just published, as it stood on the canvas. */
  PublishedBoard: {
    boardId: number;
    board?: { title: string; canvas_color: string; private: boolean };
    items: CanvasItem[];
    transforms: Transforms;
  };
};

/** What the canvas continues: a draft, a published board, or with neither a new one. */
export interface Saved {
  draft?: Draft;
  boardId?: number;
}

export type Routes = {
  MainTabs: NavigatorScreenParams<Tabs> | undefined;
  BoardDetail: { boardId: number };
  Canvas: Saved | undefined;
  Publish: Saved | undefined;
  Picker: undefined;
};

import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";
import { fetchVideos } from "./fetchVideos";
import { VIDEO_GRID_FETCH_SIZE, VIDEO_GRID_LIMIT, type VideoGridMode } from "./gridModes";
import { appendVideos, type VideoRecord } from "./records";

interface Meta {
  /** Whose films they are, in the mode of one store. */
  rezeGID?: string;
}

interface GridList {
  mode: VideoGridMode;
  meta: Meta;
  videos: readonly VideoRecord[];
  loading: boolean;
  /** The last page didn't come. */
  hasFailed: boolean;
}

interface VideoGrid extends GridList {
  /** The film that was pressed, and then the one that the feed has come to. */
  activeIndex: number;
  setActiveIndex: (index: number) => void;
  fetchMore: () => void | Promise<void>;
  clearState: () => void;
  /** Begins another grid, whose first films are then on their way. */
  setGridMode: (mode: VideoGridMode, meta?: Meta) => void;
}

const listOf = (mode: VideoGridMode, meta: Meta = {}) => ({
  mode,
  meta,
  videos: [] as readonly VideoRecord[],
  loading: false,
  hasFailed: false,
  hasMore: true,
  /** How many came, with those that were there already: by it the partner finds the next ones. */
  offset: 0,
});

const nothing = () => undefined;

const VideoGridContext = createContext<VideoGrid>({
  ...listOf("STORE_PROFILE"),
  activeIndex: 0,
  setActiveIndex: nothing,
  fetchMore: nothing,
  clearState: nothing,
  setGridMode: nothing,
});

export const useVideoGridContext = () => useContext(VideoGridContext);

/** The films of the grid, which the feed above it plays. */
export function VideoGridProvider({ children }: { children: ReactNode }) {
  const [list, setList] = useState(() => listOf("STORE_PROFILE"));
  const [activeIndex, setActiveIndex] = useState(0);
  const latest = useRef(list);

  const operations = useMemo(() => {
    const show = (next: typeof list) => {
      latest.current = next;
      setList(next);
    };
    async function fetchMore() {
      const { mode, meta, offset, hasMore, loading } = latest.current;
      if (!hasMore || loading) return;
      const asked = { ...latest.current, loading: true, hasFailed: false };
      show(asked);
      const more = await fetchVideos({ ...meta, mode, offset });
      // Meanwhile another grid may have been opened.
      if (latest.current !== asked) return;
      if (!more) return show({ ...asked, loading: false, hasFailed: true });
      const count = offset + more.length;
      show({
        ...asked,
        videos: appendVideos(asked.videos, more),
        loading: false,
        hasMore: more.length >= VIDEO_GRID_FETCH_SIZE[mode] && count < VIDEO_GRID_LIMIT[mode],
        offset: count,
      });
    }
    return {
      setActiveIndex,
      fetchMore,
      clearState: () => show(listOf(latest.current.mode)),
      setGridMode(mode: VideoGridMode, meta?: Meta) {
        show(listOf(mode, meta));
        void fetchMore();
      },
    };
  }, []);

  const grid = useMemo(() => ({ ...list, activeIndex, ...operations }), [list, activeIndex, operations]);
  return <VideoGridContext value={grid}>{children}</VideoGridContext>;
}

import { LOCATION } from "../routes";
import type { formatBuyerAttributes } from "./BuyerContext";
import { fetchExternal } from "./fetchExternal";
import type { VideoGridMode } from "./gridModes";
import { extractIdFromCorvaneGid, type VideoRecord } from "./records";

/** Of a grid; otherwise the films are for those who opened the mini where it was opened. */
interface GridRequest {
  mode: VideoGridMode;
  rezeGID?: string;
  offset: number;
}

interface HomeRequest {
  mode?: undefined;
  location?: string;
  rezeDomain?: string;
  rezeGID?: string;
  productGID?: string;
  buyerAttributes: ReturnType<typeof formatBuyerAttributes>;
  /** Of all films that are there. */
  entryPointVideoIds: string[];
  requestNumber: number;
  initialIndex: number;
}

type VideosRequest = GridRequest | HomeRequest;

/** Undefined if none could be had. */
export async function fetchVideos(request: VideosRequest): Promise<VideoRecord[] | undefined> {
  try {
    const videos = await (request.mode ? fetchForGrid(request) : fetchForHome(request));
    if (!Array.isArray(videos)) throw new Error("The answer is no list");
    return videos;
  } catch (error) {
    console.warn("The videos could not be fetched", error);
  }
}

function fetchForGrid({ mode, rezeGID = "", offset }: GridRequest) {
  switch (mode) {
    case "TRENDING_VIDEOS":
      return fetchExternal(`/tovo/get-videos/trending?offset=${offset}`);
    case "POPULAR_ON_SOCIAL":
      return fetchExternal(`/tovo/get-videos/popular-social?offset=${offset}`);
    case "STORE_PROFILE":
      return fetchOfStore(`reze/${extractIdFromCorvaneGid(rezeGID)}`, { offset }, rezeGID);
  }
}

function fetchForHome({ location, rezeDomain, rezeGID = "", productGID, ...request }: HomeRequest) {
  if (location === LOCATION.HOME_FEED) {
    return fetchExternal("/tovo/get-videos/recommended", "POST", request);
  }
  const path = productGID ? `product/${extractIdFromCorvaneGid(productGID)}` : "home-page";
  const { entryPointVideoIds } = request;
  return fetchOfStore(path, { appUrl: rezeDomain, entryPointVideoIds }, rezeGID);
}

/** These answers don't name the store. */
async function fetchOfStore(path: string, body: object, rezeGID: string) {
  const videos: VideoRecord[] = await fetchExternal(`/tovo/get-videos/${path}`, "POST", body);
  return Array.isArray(videos) ? videos.map((video) => ({ ...video, rezeGID })) : videos;
}

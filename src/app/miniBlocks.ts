// Joins the blocks of minis to the pages that they stand in. In the browser their file comes with the first block.
import { registerBlockViews } from "@/shop/minis/extensions/blocks";

registerBlockViews(() => import("@/features/minis/extensions/blocks"));

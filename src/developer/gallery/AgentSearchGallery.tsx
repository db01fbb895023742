import { ModularSearchTabbedView } from "@/features/search/screen/ModularSearchTabbedView";

const initialFiltersState = { query: "boots" };

/** The search beside the shopping agent's conversation. It takes the whole page; the way back leads out. */
const AgentSearchGallery = () => <ModularSearchTabbedView initialFiltersState={initialFiltersState} />;
export default AgentSearchGallery;

import type { PageType } from "@/core/currentPage/pageType";

// TODO(wallet phone-verification prompt): never prompts. Mounted by src/app/TabsScreen.tsx.
export function useConfirmPayPrompt(_pageType: PageType) {}

import type { ReactNode } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { AgentContext, createAgent } from "@/shop/agent/agentContext";

export function AgentProvider({ children }: { children: ReactNode }) {
  const { pageSearchContext } = useCurrentPageData();
  return <AgentContext value={useConst(() => createAgent(pageSearchContext))}>{children}</AgentContext>;
}

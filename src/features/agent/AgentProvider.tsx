import type { ReactNode } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { AgentContext, createAgent } from "@/shop/agent/agentContext";
import { useAgentHistory } from "./conversations/useAgentHistory";

export function AgentProvider({ children }: { children: ReactNode }) {
  const { pageSearchContext } = useCurrentPageData();
  const history = useAgentHistory();
  const agent = useConst(() => createAgent(pageSearchContext, history));
  return <AgentContext value={agent}>{children}</AgentContext>;
}

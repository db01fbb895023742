import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";

/**
 * The page view in which the component first rendered, so that what it reports later still belongs there when
 * the user has moved on.
 */
export function usePageViewUuid() {
  const page = useCurrentPageData();
  const route = useContext(NavigationRouteContext);
  return useConst(() => ({ pageViewUuid: page.getPageViewUuid(route?.key) }));
}

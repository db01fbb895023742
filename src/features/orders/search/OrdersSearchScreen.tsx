import { useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { SearchBar } from "@/features/search/bars/SearchBar";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { OrdersSearchSheetContent } from "./OrdersSearchSheetContent";

interface Props {
  route: { params?: { query?: string } };
}

export function OrdersSearchScreen({ route: { params } }: Props) {
  const navigation = useTovoNavigation();
  const { top } = useSafeAreaInsets();
  const [text, setText] = useState(params?.query ?? "");
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <SearchBar insetTop={top} onCancel={navigation.goBack}>
        <SearchInput
          autoFocus
          testID="orders-search-input"
          placeholder={t("OrdersHome.Search")}
          value={text}
          onChangeText={setText}
        />
      </SearchBar>
      <OrdersSearchSheetContent searchQuery={text} />
    </Box>
  );
}

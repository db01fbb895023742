import { useTheme } from "@/shared/components/theme/theme";

/** The search input's type. It is as large on small phones as on others, like the input itself. */
export function useSearchBarFontStyle() {
  const { fontFamily, fontSize } = useTheme().textVariants.bodyLarge;
  return { fontFamily, fontSize: fontSize.phone };
}

import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";

export interface ColorOption {
  label?: string | null;
  configuration: {
    hex: string;
    /** The theme on whose background the colour can hardly be seen. */
    type: "light" | "dark";
    border: boolean;
  };
}

/** A swatch of a colour to choose. */
export function ColorDot({ color: { configuration } }: { color: ColorOption }) {
  const { colors, spacing, type } = useTheme();
  const { scaledDimension } = useTextScaleSettings();
  const size = scaledDimension(spacing["space-24"]);
  const needsOutline = configuration.border && configuration.type === type;
  return (
    <Box
      width={size}
      height={size}
      borderRadius="radius-max"
      borderWidth={1}
      style={{
        backgroundColor: configuration.hex,
        borderColor: needsOutline ? colors["border-image"] : configuration.hex,
      }}
    />
  );
}

export default ColorDot;

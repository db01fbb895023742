import { StyleSheet } from "react-native";
import { Circle, Svg } from "react-native-svg";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";
import { DropSolidSpinner } from "./DropSolidSpinner";

export interface BuyerPicture {
  avatarUrl?: string;
  nameInitial?: string;
}

interface Props extends BuyerPicture {
  /** A spinner in the picture's place, a buyer who may come in, or one who is in. */
  type: "loading" | "faded" | "solid";
}

const SIZE = 60;

export const DropRegistrationProfilePicture = ({ type, avatarUrl, nameInitial }: Props) => (
  <Box width={SIZE + 2} height={SIZE + 2} alignItems="center" justifyContent="center">
    {type !== "loading" && <OuterLine type={type} />}
    <Box
      testID="DROP_REGISTRATION_PROFILE_PICTURE"
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      {...(type === "loading"
        ? { backgroundColor: "bg-overlay-fixed-light-10" }
        : { borderWidth: 0.5, borderColor: "border-image" })}
    >
      {type === "loading" ? (
        <DropSolidSpinner size={SIZE} />
      ) : (
        <Box backgroundColor="text" borderRadius="radius-max" opacity={type === "faded" ? 0.2 : 1}>
          <Avatar
            size="l"
            shape="circle"
            image={avatarUrl ? { url: avatarUrl, sensitive: false } : undefined}
            name={nameInitial}
            backgroundColor="transparent"
            foregroundColor="bg-fill"
          />
        </Box>
      )}
    </Box>
  </Box>
);

function OuterLine({ type }: { type: "faded" | "solid" }) {
  const { colors } = useTheme();
  const isFaded = type === "faded";
  return (
    <Svg
      testID={`DROP_REGISTRATION_PROFILE_PICTURE_OUTER_LINE_${isFaded ? "FADED" : "SOLID"}`}
      width={SIZE + 2}
      height={SIZE + 2}
      style={StyleSheet.absoluteFill}
    >
      <Circle
        cx={SIZE / 2 + 1}
        cy={SIZE / 2 + 1}
        r={SIZE / 2}
        fill="none"
        strokeWidth={1}
        stroke={colors[isFaded ? "text-fixed-light" : "bg-overlay-fixed-light-40"]}
        strokeDasharray={isFaded ? [2, 2] : undefined}
      />
    </Svg>
  );
}

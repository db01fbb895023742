import { Circle, G, Path, Rect, Svg, Text } from "react-native-svg";

const word = (text: string, fill: string, fontSize: number, fontStyle: "normal" | "italic" = "normal") => (
  <Text
    x={23}
    y={23 + fontSize * 0.36}
    fill={fill}
    fontSize={fontSize}
    fontStyle={fontStyle}
    fontWeight="800"
    fontFamily="sans-serif"
    textAnchor="middle"
  >
    {text}
  </Text>
);

const circles = (left: string, right: string, middle: string) => (
  <G>
    <Circle cx={18} cy={23} r={8} fill={left} />
    <Circle cx={28} cy={23} r={8} fill={right} />
    <Path d="M23 16.76a8 8 0 0 1 0 12.48a8 8 0 0 1 0-12.48Z" fill={middle} />
  </G>
);

/** Each on a plate of 38 by 26 in the middle of a square of 46. */
const marks = {
  visa: { plate: "#FFFFFF", drawing: word("VISA", "#1A2B8C", 12, "italic") },
  master: { plate: "#FFFFFF", drawing: circles("#E2231A", "#F6A01A", "#F26B1D") },
  maestro: { plate: "#FFFFFF", drawing: circles("#E2231A", "#1B9BD7", "#6C6BB4") },
  american_express: { plate: "#1F72CD", drawing: word("AMEX", "#FFFFFF", 10.5) },
  discover: {
    plate: "#FFFFFF",
    drawing: (
      <G>
        <Path d="M42 25v8a3 3 0 0 1-3 3H19c10-1.500 18-5.500 23-11Z" fill="#F58220" />
        {word("DISCOVER", "#221A3A", 6.6)}
      </G>
    ),
  },
  elo: { plate: "#221A3A", drawing: word("elo", "#FFFFFF", 14) },
  unionpay: { plate: "#FFFFFF", drawing: word("UnionPay", "#0A6A72", 7, "italic") },
  diners_club: {
    plate: "#FFFFFF",
    drawing: (
      <G>
        <Circle cx={23} cy={23} r={9} fill="#1F5FA8" />
        <Path d="M20.500 17.500v11a6 6 0 0 1 0-11ZM25.500 17.500v11a6 6 0 0 0 0-11Z" fill="#FFFFFF" />
      </G>
    ),
  },
  jcb: {
    plate: "#FFFFFF",
    drawing: (
      <G>
        <Rect x={11} y={15} width={7} height={16} rx={2.5} fill="#1560BD" />
        <Rect x={19.5} y={15} width={7} height={16} rx={2.5} fill="#D7263D" />
        <Rect x={28} y={15} width={7} height={16} rx={2.5} fill="#2E9E4F" />
      </G>
    ),
  },
  // Other ways to pay.
  apple_pay: { plate: "#FFFFFF", drawing: word("Apple Pay", "#1A1A1A", 7) },
  facebook_pay: { plate: "#FFFFFF", drawing: word("Facebook", "#1A5FD0", 7) },
  google_pay: { plate: "#FFFFFF", drawing: word("Google Pay", "#4A4F55", 6.4) },
  paypal: { plate: "#FFFFFF", drawing: word("PayPal", "#14307F", 9, "italic") },
  usdc: { plate: "#2A6FC4", drawing: word("USDC", "#FFFFFF", 10.5) },
};

export const hasCardBrandLogo = (brand: string | null | undefined): brand is keyof typeof marks =>
  !!brand && brand in marks;

interface Props {
  brand: string | null | undefined;
  /** Of the square around it, in points. */
  size?: number;
}

/** The mark by which a card's brand, or another way to pay, is known. Nothing for brands without one. */
export function CardBrandLogo({ brand, size = 46 }: Props) {
  if (!hasCardBrandLogo(brand)) return null;
  const { plate, drawing } = marks[brand];
  return (
    <Svg width={size} height={size} viewBox="0 0 46 46" testID={`card-brand-${brand}`}>
      <Rect x={4} y={10} width={38} height={26} rx={4} fill={plate} stroke="#8883" strokeWidth={0.8} />
      {drawing}
    </Svg>
  );
}

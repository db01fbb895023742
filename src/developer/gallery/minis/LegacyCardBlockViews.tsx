import {
  Button,
  DefaultCard,
  Link,
  MarketingCard,
  ProductOfferCard,
  SurveySingleResponse,
} from "@app/minis-legacy-sdk/blocks";
import { HtmlView } from "@app/minis-sdk/html";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GallerySection } from "./GallerySection";

const image = { url: `${CDN_ORIGIN}/cdn/category-5` };
const dollars = (amount: string) => ({ amount, currencyCode: "USD" });
const reduced = { discountedPrice: dollars("75.00"), originalPrice: dollars("100.00") };
const offers = [
  { title: "Lamp", image, ...reduced, left: 3_600_000 },
  { title: "Waxed leather boots for long walks in the rain and in the snow", ...reduced, left: 3_000 },
  {
    title: "A pin",
    image,
    discountedPrice: dollars("0.50"),
    originalPrice: dollars("0.99"),
    left: 3 * 86_400_000,
  },
];
const answers = ["A friend", "A film", "A search", "An advertisement", "A shop in town", "I don't know"];
const choices = answers.map((label) => ({ label, value: label }));
const seeMoreChoice = { label: "See more", value: "more" };

const sizeChart = `<h2>Sizes</h2><p>Measure <b>around your chest</b>, or <a href="https://shop.example">ask us</a>.</p>
<table><tr><th>Size</th><th>Chest</th><th>Waist</th></tr>
<tr><td>S</td><td>92 cm</td><td>78 cm</td></tr><tr><td>M</td><td colspan="2">as you like</td></tr></table>`;

/** Blocks of one piece. */
export function LegacyCardBlockViews() {
  const [start] = useState(Date.now);
  return (
    <>
      <GallerySection name="ways into a mini">
        <Button text="Build your own" />
        <Link actionText="Read our story" />
        <DefaultCard title="Only a title" />
        <DefaultCard
          title="A very long title that has no room on a single line of a phone"
          text="We ask you three questions, and tell you which of our seventy teas you will like. It takes a minute or two."
          image={image}
          actionText="Find your tea"
        />
        <MarketingCard image={image} actionText="Find your tea" />
      </GallerySection>
      <GallerySection name="offers, one of which ends now">
        {offers.map(({ left, ...offer }) => (
          <ProductOfferCard key={offer.title} offer={{ ...offer, expiresAt: new Date(start + left) }} />
        ))}
      </GallerySection>
      <GallerySection name="surveys">
        <SurveySingleResponse
          title="How did you hear of us?"
          choices={choices.slice(0, 3)}
          seeMoreChoice={seeMoreChoice}
          singleQuestionSurvey
          onChoiceSelected={() => {}}
        />
        <SurveySingleResponse
          title="How did you hear of us?"
          choices={choices}
          seeMoreChoice={seeMoreChoice}
          onChoiceSelected={() => {}}
        />
      </GallerySection>
      <GallerySection name="somebody's HTML">
        <HtmlView html={sizeChart} tagsStyles={chartStyles} />
      </GallerySection>
    </>
  );
}

const chartStyles = { td: { borderColor: "#e3e2e2", paddingVertical: 12, fontSize: 12 } };

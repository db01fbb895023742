export default {
  Products: {
    OptionPickerSheet: { SoldOut: "Sold out", Unavailable: "Not available" },
    Swatches: { ViewMoreCTA: "+%{amount} more" },
  },
};

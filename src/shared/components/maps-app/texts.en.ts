export default {
  MapsApp: { Title: "Open in", maps: "Apple Maps", comgooglemaps: "Google Maps", waze: "Waze" },
};

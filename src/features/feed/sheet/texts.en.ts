export default { Feed: { Sheet: { Title: "More like this" } } };

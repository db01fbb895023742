export interface Rgb {
  readonly r: number;
  readonly g: number;
  readonly b: number;
}

interface Cluster {
  centroid: Rgb;
  pixels: Rgb[];
  count: number;
}

export const colorDistance = (one: Rgb, other: Rgb) =>
  Math.hypot(one.r - other.r, one.g - other.g, one.b - other.b);

export function calculateCentroid(pixels: readonly Rgb[]): Rgb {
  const mean = (channel: keyof Rgb) => pixels.reduce((sum, pixel) => sum + pixel[channel], 0) / pixels.length;
  return { r: mean("r"), g: mean("g"), b: mean("b") };
}

/** Groups colours around `k` of them. It begins at random, so evenly spread colours group differently each time. */
export function kMeansClustering(pixels: readonly Rgb[], k: number, maxRounds = 10): Cluster[] {
  let clusters: Cluster[] = Array.from({ length: k }, () => ({
    centroid: pixels[Math.floor(Math.random() * pixels.length)] as Rgb,
    pixels: [],
    count: 0,
  }));
  for (let round = 0; round < maxRounds; round++) {
    clusters = clusters.map(({ centroid }) => ({ centroid, pixels: [], count: 0 }));
    for (const pixel of pixels) {
      const nearest = nearestTo(pixel, clusters);
      nearest.pixels.push(pixel);
      nearest.count++;
    }
    let hasMoved = false;
    for (const cluster of clusters) {
      if (cluster.count === 0) continue;
      const centroid = calculateCentroid(cluster.pixels);
      if (colorDistance(cluster.centroid, centroid) > 1) hasMoved = true;
      cluster.centroid = centroid;
    }
    if (!hasMoved) break;
  }
  return clusters;
}

function nearestTo(pixel: Rgb, clusters: Cluster[]) {
  let nearest = clusters[0] as Cluster;
  let distance = Number.POSITIVE_INFINITY;
  for (const cluster of clusters) {
    const other = colorDistance(pixel, cluster.centroid);
    if (other < distance) {
      nearest = cluster;
      distance = other;
    }
  }
  return nearest;
}

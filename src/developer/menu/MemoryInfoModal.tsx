import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { type MemoryStatistics, memoryStatistics, SCRIPT_RUNTIME } from "@/platform/performance";
import { Box } from "@/shared/components/box/Box";
import { DraggableOverlaidBox } from "@/shared/components/modal/DraggableOverlaidBox";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { Text } from "@/shared/components/text/Text";

/** Shows once a second how much memory the app's code takes. */
export function MemoryInfoModal({ onClose }: { onClose: () => void }) {
  const [info, setInfo] = useState<MemoryStatistics>();
  useEffect(() => {
    const timer = setInterval(() => setInfo(memoryStatistics()), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <DraggableOverlaidBox title={`${SCRIPT_RUNTIME} Allocations`} width={300} height={200} onClose={onClose}>
      {info && <MemoryInfo info={info} />}
    </DraggableOverlaidBox>
  );
}

export const bytesToMb = (bytes: number) => bytes / 1024 / 1024;
const megabytes = (bytes: number) => `${Math.round(bytesToMb(bytes))} MB`;

export function MemoryInfo({ info }: { info: MemoryStatistics }) {
  const { heapSize, allocatedBytes, totalAllocatedBytes, gcTime, gcCPUTime, numGCs } = info;
  // A browser doesn't tell the rest.
  const more = [
    totalAllocatedBytes !== undefined && `All time allocated bytes:\n${megabytes(totalAllocatedBytes)}`,
    gcTime !== undefined && `GC time: ${Math.round(gcTime)} ms`,
    gcCPUTime !== undefined && `GC CPU time: ${Math.round(gcCPUTime)} ms`,
    numGCs !== undefined && `Number of GCs: ${numGCs}`,
  ].filter((line) => line !== false);
  return (
    <ScrollView>
      <Text variant="caption">{`Heap size: ${megabytes(heapSize)}`}</Text>
      <Text variant="caption">{`Allocated bytes: ${megabytes(allocatedBytes)}`}</Text>
      <Box marginVertical="space-4">
        <ProgressBar progress={allocatedBytes / heapSize} />
      </Box>
      {more.map((line) => (
        <Text key={line} variant="caption">
          {line}
        </Text>
      ))}
    </ScrollView>
  );
}

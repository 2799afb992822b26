const GIBIBYTE = 1024 ** 3;

type MemoryTold = {deviceMemory?: number; memory?: {usedJSHeapSize?: number}};

/** In bytes: what the device has, and what the app's scripts use. Zero where the browser doesn't tell. */
export function getDeviceMemory(): {total: number; used: number} {
    const {deviceMemory = 0} = navigator as MemoryTold;
    const {memory} = performance as MemoryTold;
    return {total: deviceMemory * GIBIBYTE, used: memory?.usedJSHeapSize ?? 0};
}

import {totalMemory} from 'expo-device';

type EngineStatistics = {js_allocatedBytes?: number};

type Engine = {HermesInternal?: {getInstrumentedStats?: () => EngineStatistics}};

/** In bytes: what the device has, and what the app's scripts use. Zero where nobody tells. */
export function getDeviceMemory(): {total: number; used: number} {
    const {HermesInternal} = globalThis as Engine;
    return {total: totalMemory ?? 0, used: HermesInternal?.getInstrumentedStats?.().js_allocatedBytes ?? 0};
}

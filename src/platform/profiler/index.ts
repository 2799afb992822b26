import {requireOptionalNativeModule} from 'expo';

type Profiler = {
    start: () => Promise<void>;
    /** Gives the path of the trace. */
    stop: (fileName: string) => Promise<string>;
};

const getProfiler = () => requireOptionalNativeModule<Profiler>('ScriptProfiler');

/** Gives false in a build without a profiler. */
export async function startProfiling(): Promise<boolean> {
    const profiler = getProfiler();
    await profiler?.start();
    return !!profiler;
}

/** Saves what was noted since the start, and gives the path of the file. Nothing without a start. */
export async function stopProfiling(fileName: string): Promise<string | undefined> {
    return getProfiler()?.stop(fileName);
}

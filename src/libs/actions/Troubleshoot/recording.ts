import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {Memoize} from '@/libs/base/memoize';
import {Performance, type PerformanceMeasure} from '@/libs/services/telemetry/Performance';
import {PackageInfo} from '@/platform/appInfo';
import {BrowserUtils} from '@/platform/browser';
import {startProfiling, stopProfiling} from '@/platform/profiler';
import {disableLoggingAndFlushLogs, setShouldStoreLogs} from './ConsoleLog';

/** A forgotten recording ends by itself. */
const LONGEST_MS = 600_000;

let cancelAutoOff: (() => void) | undefined;

export type ProfilingData = {
    profilePath?: string;
    memoizeStats?: ReturnType<typeof Memoize.stopMonitoring>;
    performanceMeasures?: readonly PerformanceMeasure[];
};

export function shouldShowProfileTool(): boolean {
    const browser = BrowserUtils.getBrowser();
    return browser !== CONST.BROWSER.SAFARI && browser !== CONST.BROWSER.FIREFOX && !BrowserUtils.isChromeIOS();
}

export function toggleProfileTool(isProfiling = false): void {
    Korund.set(KORUNDKEYS.APP_PROFILING_IN_PROGRESS, isProfiling);
}

function setAutoOff(delayMs: number): void {
    cancelAutoOff?.();
    // Another window may have ended this recording and begun one of its own, so look again.
    cancelAutoOff = startTimer(resumeRecording, delayMs);
}

export function setShouldRecordTroubleshootData(shouldRecord: boolean): void {
    cancelAutoOff?.();
    Korund.multiSet({
        [KORUNDKEYS.TROUBLESHOOT_RECORDING_START_TIME]: shouldRecord ? Date.now() : null,
        [KORUNDKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA]: shouldRecord,
    });
    if (shouldRecord) {
        setAutoOff(LONGEST_MS);
    }
}

/** Keeps what the app tells of itself, until the person stops it or ten minutes have passed. */
export async function enableRecording(): Promise<void> {
    setShouldStoreLogs(true);
    setShouldRecordTroubleshootData(true);
    if (!shouldShowProfileTool()) {
        return;
    }
    Memoize.startMonitoring();
    Performance.enableMonitoring();
    try {
        toggleProfileTool(await startProfiling());
    } catch (error) {
        Log.hmmm('[Recording] The profiler did not start', {error});
    }
}

export function cleanupAfterDisable(): void {
    disableLoggingAndFlushLogs();
    setShouldRecordTroubleshootData(false);
}

/** Ends a recording of which nobody wants a file. */
export function disableRecording(): void {
    if (Korund.get(KORUNDKEYS.APP_PROFILING_IN_PROGRESS)) {
        stopProfiling(getProfileFileName()).catch(() => {});
    }
    Performance.disableMonitoring();
    Memoize.stopMonitoring();
    toggleProfileTool(false);
    cleanupAfterDisable();
}

/** Looks after a recording that has begun earlier, perhaps before a restart: it ends when its time is over. */
export function resumeRecording(): void {
    if (!Korund.get(KORUNDKEYS.SHOULD_RECORD_TROUBLESHOOT_DATA)) {
        return;
    }
    const startTime = Korund.get(KORUNDKEYS.TROUBLESHOOT_RECORDING_START_TIME);
    const remainingMs = startTime ? startTime + LONGEST_MS - Date.now() : 0;
    if (remainingMs > 0) {
        // The clock may have been set back.
        setAutoOff(Math.min(remainingMs, LONGEST_MS));
    } else {
        disableRecording();
    }
}

const getProfileFileName = () => `Profile_trace_for_${PackageInfo.version}.cpuprofile`;

/** A profiler that fails, or that a restart has ended, gives no profile. It never costs the recording. */
async function findProfile(fileName: string): Promise<string | undefined> {
    try {
        return await stopProfiling(fileName);
    } catch (error) {
        Log.hmmm('[Recording] There is no profile', {error});
        return undefined;
    }
}

export async function stopProfilingAndGetData(fileName = getProfileFileName()): Promise<ProfilingData> {
    const isProfiled = shouldShowProfileTool();
    const profilePath = isProfiled && Korund.get(KORUNDKEYS.APP_PROFILING_IN_PROGRESS) ? await findProfile(fileName) : undefined;
    const memoizeStats = Memoize.stopMonitoring();
    const performanceMeasures = isProfiled ? Performance.getPerformanceMeasures() : undefined;
    Performance.disableMonitoring();
    toggleProfileTool(false);
    return {profilePath, memoizeStats, performanceMeasures};
}

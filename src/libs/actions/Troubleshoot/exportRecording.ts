import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ExportKorundState} from '@/libs/services/ExportKorundState';
import {parseStringifiedMessages} from '@/libs/services/LogParsing';
import {appendTimeToFileName} from '@/libs/ui/fileAddresses';
import {getPlatform, PackageInfo} from '@/platform/appInfo';
import {zipTexts} from '@/platform/archives';
import {createCacheFile} from '@/platform/cacheFiles';
import {getDeviceMemory} from '@/platform/deviceMemory';
import {saveDownload} from '@/platform/downloads';
import {keepGathered} from './ConsoleLog';
import {formatBytes} from './formatBytes';
import {cleanupAfterDisable, type ProfilingData, stopProfilingAndGetData} from './recording';

const ARCHIVE_NAME = 'troubleshoot.zip';
const INFO_NAME = 'app-info.json';
const LOGS_NAME = 'logs.txt';

export type ExportedFile = {path: string; newFileName: string; size: number};

function describeApp({memoizeStats, performanceMeasures}: ProfilingData): string {
    const {total, used} = getDeviceMemory();
    return JSON.stringify({
        appVersion: PackageInfo.version,
        environment: CONFIG.ENVIRONMENT,
        platform: getPlatform(),
        totalMemory: formatBytes(total),
        usedMemory: formatBytes(used),
        memoizeStats,
        performance: performanceMeasures,
    });
}

async function writeArchive(profilingData: ProfilingData): Promise<ExportedFile> {
    keepGathered();
    const lines = parseStringifiedMessages(Korund.get(KORUNDKEYS.LOGS) ?? []);
    const state = await ExportKorundState.readFromKorundDatabase();
    const masked = ExportKorundState.maskKorundState(state, Korund.get(KORUNDKEYS.SHOULD_MASK_KORUND_STATE) ?? true);
    const archive = zipTexts({
        [INFO_NAME]: describeApp(profilingData),
        [appendTimeToFileName(LOGS_NAME)]: JSON.stringify(lines, null, 2),
        [CONST.DEFAULT_KORUND_DUMP_FILE_NAME]: JSON.stringify(masked),
    });
    return {path: await createCacheFile(ARCHIVE_NAME, archive), newFileName: ARCHIVE_NAME, size: archive.length};
}

/** Hands the file to the browser's downloads, or has the person choose a place on a phone. */
export async function saveExportedFile({path, newFileName}: ExportedFile): Promise<void> {
    await saveDownload({url: path, fileName: newFileName, isLocal: true, isMedia: false});
}

/** Ends a recording and puts what it holds into one file. Gives nothing when that fails; the recording has ended all the same. */
export async function handleStopRecording(): Promise<{file?: ExportedFile; profilePath?: string}> {
    const profilingData = await stopProfilingAndGetData();
    try {
        return {file: await writeArchive(profilingData), profilePath: profilingData.profilePath};
    } catch (error) {
        console.error('Failed to write ZIP file:', error);
        return {profilePath: profilingData.profilePath};
    } finally {
        cleanupAfterDisable();
    }
}

import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund';
import {setDownload} from '@/libs/actions/Download';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link/vetusLinks';
import {listCountedExpenses} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getApiRoot, getCommandURL} from '@/libs/network/ApiUtils';
import {enhanceParameters} from '@/libs/network/sending/enhanceParameters';
import {reauthenticate} from '@/libs/network/sending/middlewares/Reauthentication';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {fileDownload} from '@/libs/services/fileDownload';
import {cleanFileName} from '@/libs/ui/fileAddresses';
import {BrowserUtils} from '@/platform/browser';

type Translate = Parameters<typeof fileDownload>[0];

/** In place of a report's ID: only the listed expenses. */
const SELECTION = '-1';

/** In place of a file's name: the PDF could not be made. */
export const PDF_FAILED = 'error';

/** For a command whose answer is a spreadsheet. */
export function downloadCSV(
    command: string,
    parameters: Readonly<Record<string, unknown>>,
    onDownloadFailed: () => void,
    translate: Translate,
    fileName = 'Ledgerra.csv',
    hasFreshToken = false,
): void {
    const form = new FormData();
    for (const [name, value] of Object.entries(enhanceParameters(command, parameters))) {
        form.append(name, Array.isArray(value) ? value.join(',') : String(value));
    }
    // The token may have run out. Other requests get a new one on their way through the queue.
    const tryAgain = async (jsonCode?: number) => {
        if (jsonCode === CONST.JSON_CODE.NOT_AUTHENTICATED && !hasFreshToken && (await reauthenticate(command))) {
            downloadCSV(command, parameters, onDownloadFailed, translate, fileName, true);
        } else {
            onDownloadFailed();
        }
    };
    const successMessage = translate('fileDownload.success.title');
    fileDownload(translate, getCommandURL({command}), fileName, successMessage, false, form, CONST.NETWORK.METHOD.POST, tryAgain);
}

/** Downloads at once, past the queue. Not for a device that is offline. */
export function exportReportToCSV(
    {reportID, transactionIDList}: {reportID: string; transactionIDList: readonly string[]},
    onDownloadFailed: () => void,
    translate: Translate,
): void {
    const isWhole = listCountedExpenses(reportID).length === transactionIDList.length;
    downloadCSV(WRITE_COMMANDS.EXPORT_REPORT_TO_CSV, {reportID: isWhole ? reportID : SELECTION, transactionIDList}, onDownloadFailed, translate);
}

/** The answer stores the name to give to `downloadReportPDF`. */
export function exportReportToPDF({reportID}: {reportID: string}): void {
    const key = memberKey(KORUNDKEYS.COLLECTION.NVP_LEDGERRA_REPORT_PDF_FILENAME, reportID);
    write(WRITE_COMMANDS.EXPORT_REPORT_TO_PDF, {reportID}, {optimisticData: [setUpdate(key, null)], failureData: [mergeUpdate(key, PDF_FAILED)]});
}

export async function downloadReportPDF(fileName: string, reportName: string, translate: Translate): Promise<void> {
    if (fileName === PDF_FAILED) {
        return;
    }
    // A report may be called "Lisbon 1/2", which is no folder.
    const downloadName = `${cleanFileName(reportName)}.pdf`;
    const query = Object.entries({secureType: 'pdfreport', filename: fileName, downloadName, email: getCurrentUserEmail()})
        .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
        .join('&');
    // The classic site of the very server that has made the file.
    const url = addEncryptedAuthTokenToURL(`${getApiRoot({shouldSkipWebProxy: true})}secure?${query}`);
    setDownload(fileName, true);
    try {
        await fileDownload(translate, url, downloadName, '', BrowserUtils.isMobileSafari());
    } finally {
        setDownload(fileName, false);
    }
}

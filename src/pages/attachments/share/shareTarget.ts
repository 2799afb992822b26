import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getReportDisplayOption} from '@/libs/model/OptionsListUtils';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';

type NewPerson = {accountID: number; login: string | undefined; text: string | undefined};

/** `newPerson` is there while the chat is only a draft. */
export type ShareTarget = {report: Report; newPerson?: NewPerson; option: ReturnType<typeof getReportDisplayOption>};

/** The chat that was chosen, with its row. */
export function getShareTarget(reportID: string): ShareTarget | undefined {
    const report = getReportOrDraftReport(reportID);
    if (report && getReport(reportID)) {
        return {report, option: getReportDisplayOption(report)};
    }
    const {accountID, login, text} = Korund.get(KORUNDKEYS.SHARE_UNKNOWN_USER_DETAILS) ?? {};
    if (!accountID || !report?.participants?.[accountID]) {
        return undefined;
    }
    const newPerson = {accountID, login: login ?? undefined, text};
    return {report, newPerson, option: getReportDisplayOption(report, newPerson)};
}

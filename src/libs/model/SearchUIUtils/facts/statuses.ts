import {CONST} from '@/CONST';
import {getShownState, isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Maybe, Report} from '@/types';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {ALL, APPROVED, DONE, DRAFTS, OUTSTANDING, PAID, UNREPORTED} = CONST.SEARCH.STATUS.EXPENSE;

type ReportTest = (report: Maybe<Report>) => boolean;

const isAt =
    (stateNum: number, statusNum: number): ReportTest =>
    (report) => {
        const shown = getShownState(report);
        return shown.stateNum === stateNum && shown.statusNum === statusNum;
    };

/** Which reports a search by status lists. */
export const searchStatusPredicates = {
    [DRAFTS]: isAt(STATE_NUM.OPEN, STATUS_NUM.OPEN),
    [OUTSTANDING]: isAt(STATE_NUM.SUBMITTED, STATUS_NUM.SUBMITTED),
    [APPROVED]: isAt(STATE_NUM.APPROVED, STATUS_NUM.APPROVED),
    [PAID]: (report) => (report?.stateNum ?? 0) >= STATE_NUM.APPROVED && isPaid(getShownState(report)),
    [DONE]: isAt(STATE_NUM.APPROVED, STATUS_NUM.CLOSED),
    [UNREPORTED]: (report) => !report,
    [ALL]: () => true,
} as const satisfies Record<string, ReportTest>;

export function isValidExpenseStatus(status: string): status is keyof typeof searchStatusPredicates {
    return Object.hasOwn(searchStatusPredicates, status);
}

/** A status that nobody knows accepts nothing. */
export function hasSearchStatus(report: Maybe<Report>, status: readonly string[] | string): boolean {
    return [status].flat().some((wanted) => isValidExpenseStatus(wanted) && searchStatusPredicates[wanted](report));
}

import {parseStoredTime} from '@/common/dbTime';
import {getDayIn} from '@/common/localDay';
import {isOpenReport} from '@/libs/model/ReportUtils/facts/states';
import type {Maybe, Report, Transaction} from '@/types';

/**
 * Up to which day an expense grows older: that of its submission, where its owner lives, or today while it isn't submitted. By waiting for its
 * approver it doesn't grow too old. One that was added to a submitted report counts to that day.
 */
export function getClaimDay(report: Maybe<Report>, {inserted}: Pick<Transaction, 'inserted'>, timezone: string | undefined, now = Date.now()): string {
    const submitted = isOpenReport(report) ? undefined : report?.submitted;
    const times = submitted ? [submitted, inserted ?? submitted].map((time) => parseStoredTime(time).getTime()) : [now];
    return getDayIn(timezone, Math.max(...times));
}

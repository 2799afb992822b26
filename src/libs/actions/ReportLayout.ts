import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {Maybe, ValueOf} from '@/types';

export type ReportLayoutGroupBy = ValueOf<typeof CONST.REPORT_LAYOUT.GROUP_BY>;

export function getReportLayoutGroupBy(stored: Maybe<string>): ReportLayoutGroupBy {
    return Object.values(CONST.REPORT_LAYOUT.GROUP_BY).find((groupBy) => groupBy === stored) ?? CONST.REPORT_LAYOUT.GROUP_BY.CATEGORY;
}

/** @param stored the setting as it is in the store, not the default */
export function setReportLayoutGroupBy(value: ReportLayoutGroupBy, stored: Maybe<string>): void {
    const key = KORUNDKEYS.NVP_REPORT_LAYOUT_GROUP_BY;
    write(WRITE_COMMANDS.SET_NAME_VALUE_PAIR, {name: key, value}, {optimisticData: [mergeUpdate(key, value)], failureData: [mergeUpdate(key, stored ?? null)]});
}

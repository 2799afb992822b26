import {WRITE_COMMANDS} from '@/COMMANDS';
import {Log} from '@/libs/base/Log';
import {getUpdateContext, updateOptimisticReportNamesFromUpdates} from '@/libs/model/OptimisticReportNames';
import {withExpensesToJudge} from '@/libs/model/ReportUtils';
import type {KorundData} from '@/types';

/** When it fails, the change is worth showing without them. */
function withReportNames(command: string, korundData: KorundData): KorundData {
    const {optimisticData, successData, failureData} = korundData;
    if (!optimisticData || command === WRITE_COMMANDS.OPEN_REPORT) {
        return korundData;
    }
    try {
        return {...korundData, ...updateOptimisticReportNamesFromUpdates(optimisticData, getUpdateContext(), successData, failureData)};
    } catch (error) {
        Log.hmmm('[API] Failed to process optimistic report names', {error});
        return korundData;
    }
}

/** Adds what follows from a change: titles of reports that are made of it, and expenses that have to be judged by new rules. */
export function withConsequences(command: string, korundData: KorundData): KorundData {
    return withReportNames(command, withExpensesToJudge(korundData));
}

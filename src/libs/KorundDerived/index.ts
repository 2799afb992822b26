import {outstandingReportsConfig} from './outstandingReports';
import {reportAttributesConfig} from './reportAttributes';
import {startDerivedValue} from './startDerivedValue';
import {transactionsAndViolationsConfig} from './transactionsAndViolations';

export {createDerivedValueConfig} from './createDerivedValueConfig';
export {checkDisplayNamesChanged, prepareReportKeys} from './reportAttributes';

/** The records that the store computes from others. Screens read them like any other record, under `KORUNDKEYS.DERIVED`. */
export const derivedValueConfigs = {
    [reportAttributesConfig.key]: reportAttributesConfig,
    [transactionsAndViolationsConfig.key]: transactionsAndViolationsConfig,
    [outstandingReportsConfig.key]: outstandingReportsConfig,
} as const;

/** Call it once, right after the store was started. It waits for nothing. */
export function initDerivedValues(): void {
    startDerivedValue(reportAttributesConfig);
    startDerivedValue(transactionsAndViolationsConfig);
    startDerivedValue(outstandingReportsConfig);
}

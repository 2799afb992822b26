import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {startChatsBrickRoad} from './chatsBrickRoad';
import {outstandingReportsConfig} from './outstandingReports';
import {attributesByReport, reportAttributesConfig, reportNames} from './reportAttributes';
import {transactionsAndViolationsConfig} from './transactionsAndViolations';

export {checkDisplayNamesChanged, prepareReportKeys} from './changes';
export {getChatsBrickRoad} from './chatsBrickRoad';
export {InboxOrder, inboxEntries} from './inbox';
export {noteFirstRows} from './noteFirstRows';
export {reportStates} from './reportAttributes';
export {getTransactionsAndViolationsOfReport} from './transactionsAndViolations';

/** The records that the store computes from others. Screens read them like any other record, under `KORUNDKEYS.DERIVED`. */
export const derivedValueConfigs = {
    [reportAttributesConfig.key]: reportAttributesConfig,
    [transactionsAndViolationsConfig.key]: transactionsAndViolationsConfig,
    [outstandingReportsConfig.key]: outstandingReportsConfig,
} as const;

/** Call it once, right after the store was started. It waits for nothing. */
export function initDerivedValues(): void {
    for (const {key, compute} of Object.values(derivedValueConfigs)) {
        Korund.derive<unknown>(key, compute);
    }
    Korund.deriveEntries(KORUNDKEYS.DERIVED.REPORT_NAMES, reportNames);
    Korund.deriveEntries(KORUNDKEYS.DERIVED.ATTRIBUTES_BY_REPORT, attributesByReport);
    startChatsBrickRoad();
}

import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, isEqual, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {computeReportName} from '@/libs/model/ReportNameUtils';
import {generateReportAttributes, isArchivedReport, isEmptyReport} from '@/libs/model/ReportUtils';
import type {PersonalDetailsList, Report, ReportAttributes, ReportAttributesDerivedValue, Transaction} from '@/types';
import {ComputedRecord} from './ComputedRecord';
import {createDerivedValueConfig, type DerivedValueContext} from './createDerivedValueConfig';
import {ReportLinks} from './ReportLinks';

const {ARE_TRANSLATIONS_LOADING, COLLECTION, NVP_PREFERRED_LOCALE, PERSONAL_DETAILS_LIST} = KORUNDKEYS;

let displayNames = new Map<string, string | undefined>();
let lastPersonalDetails: PersonalDetailsList | undefined;

/** The reports that changed records belong to, each once. */
export function prepareReportKeys(keys: readonly string[]): string[] {
    const reportKeys = keys.map((key) =>
        key
            .replace(COLLECTION.REPORT_METADATA, COLLECTION.REPORT)
            .replace(COLLECTION.REPORT_ACTIONS, COLLECTION.REPORT)
            .replace(COLLECTION.REPORT_NAME_VALUE_PAIRS, COLLECTION.REPORT),
    );
    return [...new Set(reportKeys)];
}

/** Whether anybody is called otherwise than at the last call. Names of people stand in the names of reports. */
export function checkDisplayNamesChanged(personalDetails: PersonalDetailsList | undefined): boolean {
    if (!personalDetails || personalDetails === lastPersonalDetails) {
        return false;
    }
    const next = new Map(Object.entries(personalDetails).map(([accountID, details]) => [accountID, details?.displayName]));
    const previous = displayNames;
    displayNames = next;
    lastPersonalDetails = personalDetails;
    return next.size !== previous.size || [...next].some(([accountID, name]) => previous.get(accountID) !== name);
}

const attributes = new ComputedRecord<ReportAttributes>();
const links = new ReportLinks();

/** Where each expense was at the last computation: the report that it leaves changes too. */
const reportIDsOfTransactions = new Map<string, string | undefined>();

/** A thread is named after the message that it hangs from, a report after its workspace. */
function updateLinks(key: string, report: Report | undefined) {
    const {parentReportID, chatReportID, policyID} = report ?? {};
    links.set(key, [
        ...(parentReportID ? [memberKey(COLLECTION.REPORT, parentReportID)] : []),
        ...(chatReportID ? [memberKey(COLLECTION.REPORT, chatReportID)] : []),
        ...(policyID ? [memberKey(COLLECTION.POLICY, policyID)] : []),
    ]);
}

/** The keys of the reports whose attributes may have changed. */
function findAffectedReports(transactions: Collection<Transaction>, changes: DerivedValueContext<ReportAttributesDerivedValue>['changes']): Set<string> {
    const changedKeys = (key: string) => [...(changes.get(key) ?? [])];
    const ofReports = [COLLECTION.REPORT, COLLECTION.REPORT_METADATA, COLLECTION.REPORT_ACTIONS, COLLECTION.REPORT_NAME_VALUE_PAIRS].flatMap(changedKeys);
    const ofTransactions = [
        ...changedKeys(COLLECTION.TRANSACTION),
        ...changedKeys(COLLECTION.TRANSACTION_VIOLATIONS).map((key) => key.replace(COLLECTION.TRANSACTION_VIOLATIONS, COLLECTION.TRANSACTION)),
    ].flatMap((key) => [transactions[key]?.reportID, reportIDsOfTransactions.get(key)].flatMap((id) => (id ? [memberKey(COLLECTION.REPORT, id)] : [])));
    const changed = [...prepareReportKeys(ofReports), ...ofTransactions];
    // A chat shows what its expense reports and their threads ask of the user.
    const above = changed.flatMap((key) => links.getTargets(key)).filter((key) => key.startsWith(COLLECTION.REPORT));
    const below = [...changed, ...changedKeys(COLLECTION.POLICY)].flatMap((key) => [...links.getDependents(key)]);
    return new Set([...changed, ...above, ...below]);
}

function getBrickRoadStatus(hasErrors: boolean, requiresAttention: boolean): ReportAttributes['brickRoadStatus'] {
    if (hasErrors) {
        return CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
    }
    return requiresAttention ? CONST.BRICK_ROAD_INDICATOR_STATUS.INFO : undefined;
}

/** What the lists of chats show of every report: its name, and whether it needs the user. */
export const reportAttributesConfig = createDerivedValueConfig({
    key: KORUNDKEYS.DERIVED.REPORT_ATTRIBUTES,
    dependencies: [
        COLLECTION.REPORT,
        NVP_PREFERRED_LOCALE,
        COLLECTION.TRANSACTION_VIOLATIONS,
        COLLECTION.REPORT_ACTIONS,
        COLLECTION.REPORT_NAME_VALUE_PAIRS,
        COLLECTION.TRANSACTION,
        PERSONAL_DETAILS_LIST,
        COLLECTION.POLICY,
        COLLECTION.REPORT_METADATA,
        // The texts of a language arrive some time after somebody chose it.
        ARE_TRANSLATIONS_LOADING,
    ],
    compute(
        [reports = {}, _preferredLocale, transactionViolations, reportActions, nameValuePairs, transactions = {}, personalDetails, policies],
        {currentValue, changes},
    ): ReportAttributesDerivedValue {
        const locale = IntlStore.getCurrentLocale();
        const haveNamesChanged = checkDisplayNamesChanged(personalDetails);
        const isAllOutdated = !currentValue || haveNamesChanged || currentValue.locale !== locale;
        if (!currentValue) {
            attributes.clear();
            links.clear();
            reportIDsOfTransactions.clear();
        }
        const changedReports = new Set(currentValue ? changes.get(COLLECTION.REPORT) : Object.keys(reports));
        for (const key of changedReports) {
            updateLinks(key, reports[key]);
        }
        for (const key of isAllOutdated ? new Set([...changedReports, ...Object.keys(reports)]) : findAffectedReports(transactions, changes)) {
            const report = reports[key];
            const reportID = key.slice(COLLECTION.REPORT.length);
            if (!report) {
                attributes.set(reportID, undefined);
                continue;
            }
            const {reportErrors, hasErrors, oneTransactionThreadReportID, requiresAttention} = generateReportAttributes({
                report,
                chatReport: report.chatReportID ? reports[memberKey(COLLECTION.REPORT, report.chatReportID)] : undefined,
                reportActions,
                transactionViolations,
                isReportArchived: isArchivedReport(nameValuePairs?.[memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID)]),
            });
            const next: ReportAttributes = {
                reportName: computeReportName(report, reports, policies, transactions, nameValuePairs, personalDetails, reportActions),
                isEmpty: isEmptyReport(report),
                brickRoadStatus: getBrickRoadStatus(hasErrors, requiresAttention),
                requiresAttention,
                reportErrors,
                oneTransactionThreadReportID,
            };
            // Lists are drawn again only for reports that look different now.
            const current = attributes.get(reportID);
            attributes.set(reportID, isEqual(current, next) ? current : next);
        }
        for (const key of currentValue ? (changes.get(COLLECTION.TRANSACTION) ?? []) : Object.keys(transactions)) {
            reportIDsOfTransactions.set(key, transactions[key]?.reportID);
        }
        const ofReports = attributes.toRecord();
        return currentValue?.reports === ofReports && currentValue.locale === locale ? currentValue : {reports: ofReports, locale};
    },
});

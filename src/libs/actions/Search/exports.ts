import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {listCountedExpenses} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import type {Maybe, Policy, ValueOf} from '@/types';

const {EXPORT_OPTION_LABELS, EXPORT_OPTIONS} = CONST.REPORT;
const {IN_APP, INTEGRATIONS} = CONST.EXPORT_TEMPLATE_TYPES;

export type ExportTemplate = {
    /** What the menu says. */
    name: string;
    /** What the server knows it by. */
    templateName: string;
    type: ValueOf<typeof CONST.EXPORT_TEMPLATE_TYPES>;
    description: string;
    policyID?: string;
};

type SearchExport = {query: string[] | string; jsonQuery: string; reportIDList: readonly string[]; transactionIDList: readonly string[]};

/** Downloads at once, past the queue. A report is named only when all its expenses are: the server takes it whole. */
export function exportSearchItemsToCSV(
    {query, jsonQuery, reportIDList, transactionIDList}: SearchExport,
    onDownloadFailed: () => void,
    translate: Translate,
): void {
    const listed = new Set(transactionIDList);
    const isWhole = (reportID: string) => listCountedExpenses(reportID).every(({transactionID}) => listed.has(transactionID));
    const parameters = {query, jsonQuery, reportIDList: reportIDList.filter(isWhole), transactionIDList};
    downloadCSV(WRITE_COMMANDS.EXPORT_SEARCH_ITEMS_TO_CSV, parameters, onDownloadFailed, translate);
}

/** The assistant sends the file. With both lists empty it holds all that the query finds. */
export function queueExportSearchWithTemplate(parameters: CommandParameters[typeof WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE]): void {
    write(WRITE_COMMANDS.QUEUE_EXPORT_SEARCH_WITH_TEMPLATE, parameters);
}

/** The two built-in layouts, then those of the accounting systems, of the account and of the workspace. */
export function getExportTemplates(
    integrationTemplates: Maybe<readonly {name: string}[]>,
    accountLayouts: Maybe<Readonly<Record<string, {name: string}>>>,
    translate: Translate,
    policy?: Maybe<Policy>,
    shouldIncludeReportLevelExport = true,
): ExportTemplate[] {
    const ofIntegration = (templateName: string, name: string): ExportTemplate => ({name, templateName, type: INTEGRATIONS, description: ''});
    const inApp = ([templateName, layout]: [string, {name: string}]): ExportTemplate => ({...layout, templateName, type: IN_APP, description: ''});
    return [
        ofIntegration(EXPORT_OPTIONS.EXPENSE_LEVEL_EXPORT, translate('export.expenseLevelExport')),
        ...(shouldIncludeReportLevelExport ? [ofIntegration(EXPORT_OPTIONS.REPORT_LEVEL_EXPORT, translate('export.reportLevelExport'))] : []),
        ...(integrationTemplates ?? []).map((template) => ({...template, ...ofIntegration(template.name, template.name)})),
        ...Object.entries(accountLayouts ?? {})
            .filter(([, {name}]) => name !== EXPORT_OPTION_LABELS.DEFAULT_CSV)
            .map(inApp),
        ...Object.entries(policy?.exportLayouts ?? {}).map((entry) => ({...inApp(entry), description: policy?.name ?? '', policyID: policy?.id})),
    ];
}

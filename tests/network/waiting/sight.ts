import {CONST} from '@/CONST';
import {describeReportStatus} from '@/components/expenses/header/describeReportStatus';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {reportStates} from '@/libs/KorundDerived/reportAttributes';
import {getReportPrimaryAction} from '@/libs/model/ReportPrimaryActionUtils';
import {listCountedExpenses} from '@/libs/model/ReportUtils';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {getActions} from '@/libs/model/SearchUIUtils';
import {getMiniReport} from '@/libs/model/SidebarUtils/lists/inclusion';
import {getSuggestedQueries} from '@/libs/model/SuggestedSearchUtils/facts/queries';
import {TODO_SEARCH_KEYS} from '@/libs/model/SuggestedSearchUtils/facts/visibility';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {Report, SearchKey, SearchResultsSnapshot} from '@/types';
import type {Company, Name} from '../offers/company';

const {COLLECTION} = KORUNDKEYS;
const {ACTION_TYPES, SEARCH_KEYS} = CONST.SEARCH;

/** What the line under a report can ask of somebody. */
const TASKS: Record<string, string> = {
    'submit expenses': 'submit',
    'approve expenses': 'approve',
    'pay expenses': 'pay',
    'export this report': 'export',
    'fix the issues': 'fix',
    'add a bank account': 'add an account',
};

const BUTTONS: Record<string, string> = {[CONST.REPORT.PRIMARY_ACTIONS.EXPORT_TO_ACCOUNTING]: 'export'};

const ROWS: Record<string, string> = {[ACTION_TYPES.EXPORT_TO_ACCOUNTING]: 'export'};

function readLine(report: Report): string {
    const offers = {
        policy: getPolicy(report.policyID),
        expenses: listCountedExpenses(report.reportID),
        primaryAction: getReportPrimaryAction({report}),
        isSubmitBlocked: false,
    };
    const status = describeReportStatus(report, offers, translateLocal);
    const text = status && 'html' in status ? status.html.replace(/<[^>]*>/g, '') : '';
    return TASKS[/^Waiting for you to (.*)\.$/.exec(text)?.[1] ?? ''] ?? '';
}

/** Only a report that has a row in the inbox shows its dot there. */
function hasDot(reportID: string | undefined): boolean {
    const report = getReport(reportID);
    const state = report && reportStates.get(report.reportID);
    return !!report && !!state?.brickRoadStatus && !!getMiniReport(report, state);
}

/** The to-do searches that list a report, and what its row offers in each. */
function readToDos(company: Company, name: Name, reportID: string): string[] {
    const queries = getSuggestedQueries(getCurrentUserAccountID());
    return TODO_SEARCH_KEYS.flatMap((key: SearchKey) => {
        const query = readSearchQuery(queries[key]);
        // The newest come first.
        const {korundData} = company.send(name, 'Search', {hash: query.hash, jsonQuery: JSON.stringify({...query, offset: 0})});
        const {data} = (korundData?.[0]?.value ?? {data: {}}) as SearchResultsSnapshot;
        const entry = memberKey(COLLECTION.REPORT, reportID);
        if (!data[entry]) {
            return [];
        }
        const actions = Object.values(data[memberKey(COLLECTION.REPORT_ACTIONS, reportID)] ?? {}).flatMap((action) => action ?? []);
        const [row = ''] = getActions(data, {}, entry, key, getCurrentUserEmail(), actions);
        const toDo = key === SEARCH_KEYS.EXPORT ? 'export' : key;
        return (ROWS[row] ?? row) === toDo ? toDo : `${toDo} (${ROWS[row] ?? row})`;
    });
}

/** What a report asks of somebody: a word for each sign that they have of it. */
export function readSigns(company: Company, name: Name, reportID: string) {
    const report = getReport(reportID);
    const button = report ? getReportPrimaryAction({report}) : '';
    return {
        line: report ? readLine(report) : '',
        button: BUTTONS[button] ?? button,
        hasDot: hasDot(reportID) || hasDot(report?.chatReportID),
        toDos: readToDos(company, name, reportID).join(', '),
    };
}

export type Signs = ReturnType<typeof readSigns>;

import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyRequestAction, MoneyRequestReportPreview} from '@/components/expenses/previews';
import {MoneyRequestView} from '@/components/expenses/view';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ExpenseStatusLine} from '@/pages/expenseReport/expense/ExpenseStatusLine';
import type {Report, ReportAction, TransactionViolations} from '@/types';
import {anExpenseAction, aPreviewAction} from '../tests/builders/actions';
import {anExpense} from '../tests/builders/expenses';
import {BEN, MAYA} from '../tests/builders/people';
import {anExpenseReport, anIOUReport, aThread, STATE} from '../tests/builders/reports';
import {putRecords} from '../tests/builders/store';
import {example} from './chatExamples';
import {Prepared} from './Prepared';

const {VIOLATIONS, VIOLATION_TYPES} = CONST;
const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const NO_MERCHANT = CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
const REFUSED = {1: 'iou.error.genericEditFailureMessage'};

export const OPEN = anExpenseReport({reportID: '801', reportName: 'Lisbon workshop', spend: 1_050_650, transactionCount: 11});
export const PAID = anExpenseReport({reportID: '802', ...STATE.paid});
export const EMPTY = anExpenseReport({reportID: '803', spend: 0, transactionCount: 0});
export const UNLOADED = anExpenseReport({reportID: '804', transactionCount: 2, pendingFields: {total: UPDATE}});
export const DEBT = anIOUReport({reportID: '805', ownerAccountID: BEN.accountID, managerID: MAYA.accountID});

const FIELDS = {
    plain: {category: 'Meals', tag: 'Lisbon'},
    refund: {merchant: 'Atlantic Rail', spend: -1250, category: 'Travel'},
    foreign: {merchant: 'The Grand Harbour Hotel and Conference Centre', spend: 123_456_700, currency: 'JPY', convertedAmount: -823_045},
    scanning: {merchant: NO_MERCHANT, spend: 0, comment: {}, receipt: {source: 'a.txt', filename: 'a.txt', state: CONST.IOU.RECEIPT_STATE.SCANNING}},
    unread: {merchant: NO_MERCHANT, spend: 0, comment: {}, receipt: {source: 'a.txt', filename: 'a.txt', state: CONST.IOU.RECEIPT_STATE.SCAN_FAILED}},
    route: {
        merchant: NO_MERCHANT,
        spend: 0,
        pendingFields: {waypoints: ADD},
        comment: {
            type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT,
            customUnit: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE, customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID},
            waypoints: {waypoint0: {address: 'Harbour'}, waypoint1: {address: 'Airport'}},
        },
    },
    card: {
        managedCard: true,
        cardID: 1,
        bank: CONST.LEDGERRA_CARD.BANK,
        status: CONST.TRANSACTION.STATUS.PENDING,
        originalAmount: -2300,
        originalCurrency: 'EUR',
    },
    held: {comment: {hold: '1'}},
    broken: {spend: 220_000, errorFields: {merchant: REFUSED}},
    upload: {errors: {1: {error: CONST.IOU.RECEIPT_ERROR, source: 'a.txt', filename: 'a.txt'}}, receipt: {source: 'a.txt', filename: 'a.txt'}},
    paid: {category: 'Meals'},
    unlinked: {},
    debt: {},
} satisfies Record<string, Parameters<typeof anExpense>[1]>;

type Name = keyof typeof FIELDS;

const BROKEN: TransactionViolations = [
    {name: VIOLATIONS.MISSING_CATEGORY, type: VIOLATION_TYPES.VIOLATION, showInReview: true},
    {name: VIOLATIONS.OVER_LIMIT, type: VIOLATION_TYPES.VIOLATION, showInReview: true, data: {formattedLimit: '$2,000.00'}},
    {name: VIOLATIONS.RECEIPT_REQUIRED, type: VIOLATION_TYPES.VIOLATION, showInReview: true},
];

const UNLINKED: TransactionViolations = [
    {name: VIOLATIONS.RTER, type: VIOLATION_TYPES.VIOLATION, data: {brokenBankConnection: true, rterType: CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION}},
];

const REPORT_OF: Partial<Record<string, Report>> = {paid: PAID, debt: DEBT};
const EXPENSES = Object.entries(FIELDS).map(([transactionID, fields]) => {
    const report = REPORT_OF[transactionID] ?? OPEN;
    const expense = anExpense(report, {...fields, transactionID});
    const action = anExpenseAction(expense, {actorAccountID: report.ownerAccountID});
    return {report, expense, action, thread: aThread(report, action, {reportID: action.childReportID})};
});

function storeExpenses() {
    const reports = [OPEN, PAID, EMPTY, UNLOADED, DEBT];
    const listActions = (report: Report): ReportAction[] => EXPENSES.filter((entry) => entry.report === report).map(({action}) => action);
    return putRecords({
        reports: [...reports, ...EXPENSES.map(({thread}) => thread)],
        actions: Object.fromEntries(reports.map((report) => [report.reportID, listActions(report)])),
        expenses: EXPENSES.map(({expense}) => expense),
        violations: {broken: BROKEN, unlinked: UNLINKED},
    });
}

function WithExpenses({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return (
        <Prepared store={storeExpenses}>
            <View style={[styles.flexRow, styles.flexWrap, styles.gap3]}>{children}</View>
        </Prepared>
    );
}

const pick = (names: Name[]) => EXPENSES.filter(({expense}) => names.some((name) => name === expense.transactionID));
const inBox = (key: string, width: number, content: ReactNode) => (
    <View key={key} style={{width, maxWidth: '100%'}}>
        {content}
    </View>
);
export const show = (name: string, content: ReactNode) => example(name, <WithExpenses>{content}</WithExpenses>);

export const cards = (...names: Name[]) =>
    pick(names).map(({action, report}) => inBox(action.reportActionID, 300, <MoneyRequestAction action={action} chatReportID={report.reportID} />));
export const reportCards = (width: number, ...reports: Report[]) =>
    reports.map((report) => inBox(report.reportID, width, <MoneyRequestReportPreview action={aPreviewAction(report)} />));
export const views = (names: Name[], readonly = false) =>
    pick(names).map(({thread}) => inBox(thread.reportID, 375, <MoneyRequestView reportID={thread.reportID} readonly={readonly} />));
export const statusLines = (...names: Name[]) =>
    pick(names).map(({expense, report}) =>
        inBox(
            expense.transactionID,
            375,
            <ExpenseStatusLine transaction={expense} violations={expense.transactionID === 'unlinked' ? UNLINKED : []} report={report} policy={undefined} />,
        ),
    );

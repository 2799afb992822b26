/*
 * Gallery examples for the report header in the stages of approval and payment. Builders make a
 * workspace, a chat and a set of reports with one expense apiece, and the examples put them in the
 * store before drawing. The headers then look their report up by id, so they follow changes in the
 * store and not the constants here. The last example passes its report straight to the payment
 * wall.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyReportHeader} from '@/components/expenses/header/MoneyReportHeader';
import {Button} from '@/components/kit/buttons/Button';
import {KYCWall} from '@/components/payments/KYCWall';
import {useComputed} from '@/hooks/store/useComputed';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {anAction, anExpenseAction} from '../../tests/builders/actions';
import {anExpense} from '../../tests/builders/expenses';
import {BEN, MAYA} from '../../tests/builders/people';
import {anExpenseChat, anExpenseReport, anIOUReport, STATE} from '../../tests/builders/reports';
import {putRecords} from '../../tests/builders/store';
import {aPayingWorkspace} from '../../tests/setup/payers';
import {example} from '../chatExamples';
import {Prepared} from '../Prepared';
import type {Family} from '../types';

/** Maya's own, where she approves and pays what Ben has spent. */
const WORKSPACE = aPayingWorkspace({id: 'FE57', name: 'Harbour Festival', role: CONST.POLICY.ROLE.ADMIN, owner: MAYA.login, employeeList: {}});
const CHAT = anExpenseChat({reportID: '820', policyID: WORKSPACE.id, policyName: WORKSPACE.name, ownerAccountID: BEN.accountID});

/**
 * The order of the spreads matters: submitted is the default state, and the given fields come
 * after it. TO_PAY passes STATE.approved, which therefore overrides the submitted values.
 */
const ofBen = (fields: Partial<Report>) =>
    anExpenseReport({
        policyID: WORKSPACE.id,
        chatReportID: CHAT.reportID,
        parentReportID: CHAT.reportID,
        ownerAccountID: BEN.accountID,
        managerID: MAYA.accountID,
        ...STATE.submitted,
        ...fields,
    });

const OWN = anExpenseReport({reportID: '821'});
/**
 * The long name tests how the title copes, above all in the example that is 390 wide.
 */
const TO_APPROVE = ofBen({
    reportID: '822',
    reportName: 'Stage, lights and everything else for the opening night',
    nextStep: {messageKey: 'waitingToApprove', icon: CONST.NEXT_STEP.ICONS.HOURGLASS, actorAccountID: MAYA.accountID},
});
/**
 * Built like the held report apart from its id; what sets the two apart is added further down,
 * through an action here and an expense comment there.
 */
const REFUSED = ofBen({reportID: '823'});
const HELD = ofBen({reportID: '824'});
const TO_PAY = ofBen({reportID: '825', ...STATE.approved});
const PAID = ofBen({reportID: '826', ...STATE.paid});
const DEBT = anIOUReport({reportID: '827', ownerAccountID: BEN.accountID, managerID: MAYA.accountID});
/**
 * A report must be listed here to be shown: storeReports writes this list, and a header whose id
 * is not found draws nothing.
 */
const REPORTS = [OWN, TO_APPROVE, REFUSED, HELD, TO_PAY, PAID, DEBT];

const EXPENSES = REPORTS.map((report) => {
    // Appending a 0 to the report's id gives distinct expense ids, such as 8240 for report 824.
    // The hold is chosen by object identity, so HELD must be the same object that stands in
    // REPORTS.
    const expense = anExpense(report, {transactionID: `${report.reportID}0`, comment: report === HELD ? {hold: '1'} : {}});
    return {expense, action: anExpenseAction(expense, {actorAccountID: report.ownerAccountID})};
});
/**
 * An approval that carries an error, which is how the refused example differs from an ordinary
 * submitted report.
 */
const REFUSAL = anAction(CONST.REPORT.ACTIONS.TYPE.APPROVED, {amount: 2500, currency: 'USD'}, {errors: {1: 'iou.error.other'}});

/**
 * Actions are keyed by report id. The entry for REFUSED comes after the spread, so it replaces
 * that report's list: 823 ends up with the refusal alone, without the action of its expense.
 */
const storeReports = () =>
    putRecords({
        workspaces: [WORKSPACE],
        reports: [CHAT, ...REPORTS],
        expenses: EXPENSES.map(({expense}) => expense),
        actions: {...Object.fromEntries(EXPENSES.map(({expense, action}) => [expense.reportID, [action]])), [REFUSED.reportID]: [REFUSAL]},
    });

const nothing = () => {};

/** As the store has it, so that the buttons can be tried out. */
function Header({reportID}: {reportID: string}) {
    // The id is the dependency, so another id leads to a new lookup.
    const report = useComputed(() => getReport(reportID), [reportID]);
    return !!report && <MoneyReportHeader report={report} onBackButtonPress={nothing} />;
}

/**
 * Takes whole reports but uses just their ids; the content comes from the store that Prepared
 * fills. The width is a wish, since maxWidth lets the column shrink on a smaller page.
 */
const show = (name: string, width: number, ...reports: Report[]) =>
    example(
        name,
        <Prepared store={storeReports}>
            <View style={{width, maxWidth: '100%', gap: 20}}>
                {reports.map(({reportID}) => (
                    <Header key={reportID} reportID={reportID} />
                ))}
            </View>
        </Prepared>,
    );

/**
 * The payment wall hands its child a trigger and a ref. The ref has to sit on the button, as it is
 * the anchor for what the wall opens.
 */
export const reportHeaders: Family = {
    name: 'ReportHeaders',
    examples: [
        show("One's own, to approve, refused, on hold", 900, OWN, TO_APPROVE, REFUSED, HELD),
        show('To pay, paid, a debt', 900, TO_PAY, PAID, DEBT),
        show('On a phone', 390, TO_APPROVE, REFUSED, TO_PAY, DEBT),
        example(
            'Asked for a way to pay',
            <KYCWall iouReport={DEBT} onSuccessfulKYC={nothing}>
                {(triggerKYCFlow, anchorRef) => <Button ref={anchorRef} success text="Pay without a method" onPress={() => triggerKYCFlow()} />}
            </KYCWall>,
        ),
    ],
};

/*
 * Moves reports through submitting, approving, paying and their reversals, and between workspaces.
 * Most entries go through offered, which takes the first report whose primary or secondary actions
 * contain the wanted one, so a step does only what the user could press. Moves to another
 * workspace search by themselves, because they also depend on the report's type or on a second
 * workspace. A step that finds nothing returns a falsy value, and otherwise a function that acts
 * on the report found.
 */
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import type {Scene, Step} from '../scene';

const {APPROVE, CANCEL_PAYMENT, CHANGE_APPROVER, CHANGE_WORKSPACE, DELETE, PAY, REOPEN, RETRACT, SUBMIT, UNAPPROVE} = CONST.REPORT.SECONDARY_ACTIONS;

/** Offline nobody knows what an expense in another currency adds. The server then asks the payer to look again. */
const isTotalKnown = ({expenses}: Scene, {reportID, currency}: Report) =>
    !expenses.some(({transaction}) => transaction.reportID === reportID && transaction.pendingAction && transaction.currency !== currency);

/** A step on a report whose button or menu offers it. */
const offered =
    (name: string, act: (scene: Scene, report: Report) => unknown): Step =>
    (scene) => {
        // These are the rules the buttons and menus rest on, asked on the acting device, so two
        // devices with different data may be offered different steps.
        const {getReportPrimaryAction, getSecondaryReportActions} = scene.device.actions.rules;
        // Paying has one more condition: a report with a pending expense in a foreign currency is
        // passed over, and the search goes on to the next one.
        const report = scene.reports.find(
            (one) =>
                (name !== PAY || isTotalKnown(scene, one)) &&
                [getReportPrimaryAction({report: one}), ...getSecondaryReportActions({report: one})].some((action) => action === name),
        );
        return report && (() => act(scene, report));
    };

/** With or without what is held. */
const isFull = ({dice}: Scene) => dice.roll(2) === 0;

export const workflowSteps: Record<string, Step> = {
    submit: offered(SUBMIT, ({device}, report) => device.actions.submitReport(report)),
    approve: offered(APPROVE, (scene, report) => scene.device.actions.approveMoneyRequest(report, undefined, isFull(scene))),
    pay: offered(PAY, (scene, report) => {
        const {app, actions} = scene.device;
        const {payMoneyRequest, rules} = actions;
        const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
        const isDebt = report.type === CONST.REPORT.TYPE.IOU;
        // An activated wallet is not enough for a debt; a payment method has to be there too.
        const hasWallet = rules.isWalletActivated(app.Korund.get(app.KORUNDKEYS.USER_WALLET)) && rules.hasWalletPaymentMethod();
        const canPayInApp = isDebt ? hasWallet : rules.hasOpenBusinessAccount(scene.policy);
        const inApp = canPayInApp ? (isDebt ? LEDGERRA : VBBA) : ELSEWHERE;
        // Two rolls of three pay elsewhere even if paying in the app is possible. The remaining
        // one pays in the app where the wallet or business account allows it, and elsewhere if
        // not.
        payMoneyRequest(scene.dice.roll(3) ? ELSEWHERE : inApp, rules.getReport(report.chatReportID), report, undefined, undefined, isFull(scene));
    }),
    retract: offered(RETRACT, ({device}, report) => device.actions.retractReport(report)),
    reopen: offered(REOPEN, ({device}, report) => device.actions.reopenReport(report)),
    unapprove: offered(UNAPPROVE, ({device}, report) => device.actions.unapproveExpenseReport(report)),
    'cancel the payment': offered(CANCEL_PAYMENT, ({device}, report) => device.actions.cancelPayment(report)),
    'take over': offered(CHANGE_APPROVER, ({device}, report) => device.actions.assignReportToMe(report)),
    'choose an approver': offered(CHANGE_APPROVER, ({device, dice, others}, report) => {
        const approver = dice.pick(others);
        // The address comes from the session on the approver's own device, because the acting
        // device need not know it.
        const email = approver?.app.Korund.get(approver.app.KORUNDKEYS.SESSION)?.email;
        // Nothing is sent if the person drawn already manages the report. The check runs inside
        // the step's function, so the step then counts as taken but changes nothing.
        return approver && email && approver.accountID !== report.managerID && device.actions.addReportApprover(report, email, approver.accountID);
    }),
    'change the workspace': ({device, reports}) => {
        const {app, actions} = device;
        const {getSecondaryReportActions, isWorkspaceEligibleForReportChange} = actions.rules;
        // The lookups below also run when no report was found; their results are then dropped by
        // the check on the last line.
        const report = reports.find((one) => one.type === CONST.REPORT.TYPE.EXPENSE && getSecondaryReportActions({report: one}).includes(CHANGE_WORKSPACE));
        const owner = app.Korund.get(app.KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[report?.ownerAccountID ?? 0]?.login ?? '';
        const expenses = Object.values(app.Korund.getAll(app.KORUNDKEYS.COLLECTION.TRANSACTION)).filter(({reportID}) => reportID === report?.reportID);
        // The target has to be another workspace, without errors or pending changes, that accepts
        // this owner and these expenses.
        const target = Object.values(app.Korund.getAll(app.KORUNDKEYS.COLLECTION.POLICY)).find(
            (policy) =>
                policy.id !== report?.policyID && !policy.errors && !policy.pendingAction && isWorkspaceEligibleForReportChange(owner, policy, expenses),
        );
        // The owner's entry in the target's employee list decides: a member's report simply moves,
        // while anybody else is invited along with it.
        const move = target?.employeeList?.[owner] ? actions.changeReportPolicy : actions.changeReportPolicyAndInviteSubmitter;
        return report && target && (() => move(report, target));
    },
    'delete a report': offered(DELETE, ({device}, report) => device.actions.deleteAppReport(report.reportID)),
    'move a debt into the workspace': ({device, policy, reports}) => {
        const debt = reports.find(
            (report) => report.type === CONST.REPORT.TYPE.IOU && device.actions.rules.getSecondaryReportActions({report}).includes(CHANGE_WORKSPACE),
        );
        // Unlike the step above, the debt goes to the scene's own workspace, with no search for a
        // target.
        return debt && (() => device.actions.moveIOUReportToPolicy(debt.reportID, policy));
    },
    'begin a report': ({device, dice, policy}) => dice.roll(3) === 0 && (() => device.actions.createNewReport({accountID: device.accountID}, policy)),
};

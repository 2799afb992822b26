import {CONST} from '@/CONST';
import type {Report} from '@/types';
import type {Scene, Step} from '../scene';

const {APPROVE, CANCEL_PAYMENT, CHANGE_APPROVER, CHANGE_WORKSPACE, DELETE, PAY, REOPEN, RETRACT, SUBMIT, UNAPPROVE} = CONST.REPORT.SECONDARY_ACTIONS;

/** A step on a report whose button or menu offers it. */
const offered =
    (name: string, act: (scene: Scene, report: Report) => unknown): Step =>
    (scene) => {
        const {getReportPrimaryAction, getSecondaryReportActions} = scene.device.actions.rules;
        const report = scene.reports.find((one) =>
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
        const {payMoneyRequest, rules} = scene.device.actions;
        const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
        const inApp = report.type === CONST.REPORT.TYPE.IOU ? LEDGERRA : VBBA;
        payMoneyRequest(scene.dice.roll(3) ? ELSEWHERE : inApp, rules.getReport(report.chatReportID), report, undefined, undefined, isFull(scene));
    }),
    retract: offered(RETRACT, ({device}, report) => device.actions.retractReport(report)),
    reopen: offered(REOPEN, ({device}, report) => device.actions.reopenReport(report)),
    unapprove: offered(UNAPPROVE, ({device}, report) => device.actions.unapproveExpenseReport(report)),
    'cancel the payment': offered(CANCEL_PAYMENT, ({device}, report) => device.actions.cancelPayment(report)),
    'take over': offered(CHANGE_APPROVER, ({device}, report) => device.actions.assignReportToMe(report)),
    'choose an approver': offered(CHANGE_APPROVER, ({device, dice, others}, report) => {
        const approver = dice.pick(others);
        const email = approver?.app.Korund.get(approver.app.KORUNDKEYS.SESSION)?.email;
        return approver && email && approver.accountID !== report.managerID && device.actions.addReportApprover(report, email, approver.accountID);
    }),
    'change the workspace': ({device, reports}) => {
        const {app, actions} = device;
        const report = reports.find(
            (one) => one.type === CONST.REPORT.TYPE.EXPENSE && actions.rules.getSecondaryReportActions({report: one}).includes(CHANGE_WORKSPACE),
        );
        const policies = Object.values(app.Korund.getAll(app.KORUNDKEYS.COLLECTION.POLICY));
        const target = policies.find((policy) => policy.id !== report?.policyID && !policy.errors && !policy.pendingAction);
        return report && target && (() => actions.changeReportPolicy(report, target));
    },
    'delete a report': offered(DELETE, ({device}, report) => device.actions.deleteAppReport(report.reportID)),
    'move a debt into the workspace': ({device, policy, reports}) => {
        const debt = reports.find(
            (report) => report.type === CONST.REPORT.TYPE.IOU && device.actions.rules.getSecondaryReportActions({report}).includes(CHANGE_WORKSPACE),
        );
        return debt && (() => device.actions.moveIOUReportToPolicy(debt.reportID, policy));
    },
    'begin a report': ({device, dice, policy}) => dice.roll(3) === 0 && (() => device.actions.createNewReport({accountID: device.accountID}, policy)),
};

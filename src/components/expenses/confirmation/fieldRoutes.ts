import {CONST} from '@/CONST';
import type {ConfirmationForm} from '@/libs/model/ConfirmationUtils';
import {isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import type {FlowAddress} from './types';

const PLAIN_STEPS = {
    attendees: ROUTES.MONEY_REQUEST_ATTENDEE,
    date: ROUTES.MONEY_REQUEST_STEP_DATE,
    description: ROUTES.MONEY_REQUEST_STEP_DESCRIPTION,
    destination: ROUTES.MONEY_REQUEST_STEP_DESTINATION_EDIT,
    merchant: ROUTES.MONEY_REQUEST_STEP_MERCHANT,
    report: ROUTES.MONEY_REQUEST_STEP_REPORT,
    taxAmount: ROUTES.MONEY_REQUEST_STEP_TAX_AMOUNT,
    taxRate: ROUTES.MONEY_REQUEST_STEP_TAX_RATE,
    time: ROUTES.MONEY_REQUEST_STEP_TIME_EDIT,
};

export type FieldName = keyof typeof PLAIN_STEPS | 'amount' | 'category' | 'distance' | 'rate' | 'sender' | 'subrates' | 'tag';

/**
 * The step that a row opens.
 *
 * @param place which tag list, or which line of a per diem
 */
export function getFieldRoute(field: FieldName, place: number, address: FlowAddress, transaction: Transaction, form: ConfirmationForm, backTo: string) {
    const {action, iouType, reportID, reportActionID} = address;
    const {transactionID} = transaction;
    const values = [action, iouType, transactionID, reportID, backTo, reportActionID] as const;
    const upgrade = {action, iouType, transactionID, reportID};
    switch (field) {
        case 'amount':
            return ROUTES.MONEY_REQUEST_STEP_AMOUNT.getRoute(action, iouType, transactionID, reportID, reportActionID, undefined, backTo);
        case 'distance':
            return (isManualDistanceRequest(transaction) ? ROUTES.MONEY_REQUEST_STEP_DISTANCE_MANUAL : ROUTES.MONEY_REQUEST_STEP_DISTANCE).getRoute(...values);
        case 'rate':
            return form.workspaceChat
                ? ROUTES.MONEY_REQUEST_STEP_DISTANCE_RATE.getRoute(...values)
                : ROUTES.MONEY_REQUEST_UPGRADE.getRoute({...upgrade, backTo, upgradePath: CONST.UPGRADE_PATHS.DISTANCE_RATES, shouldSubmitExpense: true});
        case 'category': {
            const step = ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(...values);
            if (form.needsWorkspace) {
                return ROUTES.MONEY_REQUEST_UPGRADE.getRoute({...upgrade, backTo: step, upgradePath: CONST.UPGRADE_PATHS.CATEGORIES});
            }
            return form.shouldSelectPolicy ? ROUTES.SET_DEFAULT_WORKSPACE.getRoute(step) : step;
        }
        case 'tag':
            return ROUTES.MONEY_REQUEST_STEP_TAG.getRoute(action, iouType, place, transactionID, reportID, backTo, reportActionID);
        case 'subrates':
            return ROUTES.MONEY_REQUEST_STEP_SUBRATE_EDIT.getRoute(action, iouType, transactionID, reportID, place, backTo);
        case 'sender':
            return ROUTES.MONEY_REQUEST_STEP_SEND_FROM.getRoute(iouType, transactionID, reportID, backTo);
        default:
            return PLAIN_STEPS[field].getRoute(action, iouType, transactionID, reportID, backTo, reportActionID);
    }
}

import {CONST} from '@/CONST';
import {isExpenseReport, isPolicyExpenseChat, isSelfDM} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {hasParticipantsFromReport, type Step} from '../frame';

const {TYPE} = CONST.IOU;

/** A refund goes to a workspace or stays in the personal space. Between people, the other one makes the expense. */
export function canBeRefund(step: Pick<Step, 'backTo' | 'iouType' | 'place' | 'report' | 'transaction'>): boolean {
    const {backTo, iouType, place, report, transaction} = step;
    if (place !== 'draft') {
        return place === 'saved' && (isExpenseUnreported(transaction) || isExpenseReport(getReport(transaction?.reportID)));
    }
    if (iouType !== TYPE.CREATE && iouType !== TYPE.SUBMIT && iouType !== TYPE.REQUEST && iouType !== TYPE.TRACK) {
        return false;
    }
    const chat = backTo ? getReport(transaction?.participants?.[0]?.reportID) : report;
    const isStillOpen = !backTo && !hasParticipantsFromReport(step);
    return isStillOpen || isPolicyExpenseChat(chat) || isExpenseReport(chat) || isSelfDM(chat);
}

/*
 * Builds the money entries of a chat's plus menu. findOffers reads the report, its workspace and
 * its members from the records and returns the permitted types with the name of a possible payee.
 * The hook looks up a ready entry for each type, in the order in which the types came, and adds
 * one for distances. Choosing an entry starts its flow through startFlow.
 */
import {CONST} from '@/CONST';
import {getIconForAction, startFlow} from '@/components/chat/startFlow';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import type {IOUType} from '@/libs/actions/IOU';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getParticipantsAccountIDsForDisplay, isReportIDArchived, temporary_getMoneyRequestOptions} from '@/libs/model/ReportUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';

const {TYPE} = CONST.IOU;

function findOffers(reportID: string, isRestrictedToPreferredPolicy: boolean) {
    const report = getReport(reportID);
    // Participants are keyed by account ID, and object keys are strings, hence the conversion. A
    // report that isn't there gives an empty list.
    const members = Object.keys(report?.participants ?? {}).map(Number);
    const types = temporary_getMoneyRequestOptions(report, getPolicy(report?.policyID), members, isReportIDArchived(reportID), isRestrictedToPreferredPolicy);
    // A payee is looked up only where paying is offered, and it is the first of the participants
    // for display. An empty first name falls back to the display name; without a payee the name
    // stays undefined and the entry speaks of paying someone.
    const payee = types.includes(TYPE.PAY) ? getPersonalDetail(getParticipantsAccountIDsForDisplay(report)[0]) : undefined;
    return {types, payeeName: payee && (payee.firstName || getDisplayNameOrDefault(payee))};
}

/** The expenses that can be begun in a chat, as entries of its plus menu. */
export function useMoneyEntries(reportID: string): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const {isRestrictedToPreferredPolicy} = usePreferredPolicy();
    const mayDecide = useDecisionAccess();
    const {types, payeeName} = useComputed(() => findOffers(reportID, isRestrictedToPreferredPolicy), [reportID, isRestrictedToPreferredPolicy]);

    // Returns a handler, so that building the menu starts nothing. Whoever calls it from within
    // another handler needs the second pair of brackets, as the entry for paying does.
    const begin = (iouType: IOUType) => () => startFlow((flows) => flows.startMoneyRequest(iouType, reportID));
    // One entry for trips: submitted where that is possible
    const tripType = types.includes(TYPE.SUBMIT) ? TYPE.SUBMIT : TYPE.TRACK;
    const trip: PopoverMenuItem = {
        icon: 'Location',
        text: translate('iou.trackDistance'),
        onSelected: () => startFlow((flows) => flows.startDistanceRequest(tripType, reportID)),
    };
    // A type without an entry here is left out of the menu without an error.
    const entries: Partial<Record<IOUType, PopoverMenuItem>> = {
        [TYPE.SUBMIT]: {icon: getIconForAction(TYPE.CREATE), text: translate('iou.createExpense'), onSelected: begin(TYPE.SUBMIT)},
        [TYPE.TRACK]: {icon: getIconForAction(TYPE.TRACK), text: translate('expenseEntry.trackExpense'), onSelected: begin(TYPE.TRACK)},
        [TYPE.SPLIT]: {icon: getIconForAction(TYPE.SPLIT), text: translate('expenseEntry.splitExpense'), onSelected: begin(TYPE.SPLIT)},
        [TYPE.INVOICE]: {icon: 'InvoiceGeneric', text: translate('expenseEntry.sendInvoice'), onSelected: begin(TYPE.INVOICE)},
        [TYPE.PAY]: {
            icon: getIconForAction(TYPE.SEND),
            text: payeeName ? translate('expenseEntry.payName', {name: payeeName}) : translate('expenseEntry.paySomeone'),
            // The question is asked when the entry is chosen, not when the menu is drawn; after a
            // false answer no flow begins.
            onSelected: () => mayDecide() && begin(TYPE.PAY)(),
        },
    };
    // The trip comes right behind the type it is booked under: submit and track give create,
    // distance, track. With neither of them, tripType is track, which no type matches, and the
    // trip is missing too.
    return types.flatMap((type) => [entries[type] ?? [], type === tripType ? trip : []].flat()).map((entry) => ({...entry, shouldCallAfterModalHide: true}));
}

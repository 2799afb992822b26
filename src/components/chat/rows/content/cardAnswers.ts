import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {resolveFraudAlert} from '@/libs/actions/Card/fraudAlert';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {ReportAction} from '@/types';

const {ACTIONABLE_CARD_FRAUD_ALERT, CARD_ISSUED, CARD_MISSING_ADDRESS, CARD_REPLACED} = CONST.REPORT.ACTIONS.TYPE;
const {FRAUD, RECOGNIZED} = CONST.CARD_FRAUD_ALERT_RESOLUTION;
const {NOT_ACTIVATED, STATE_NOT_ISSUED} = CONST.LEDGERRA_CARD.STATE;

const getCardID = (action: ReportAction) =>
    getOriginalMessageOfType(action, ACTIONABLE_CARD_FRAUD_ALERT, CARD_ISSUED, CARD_MISSING_ADDRESS, CARD_REPLACED)?.cardID;

/** What the holder of a card is asked to do about it, as long as it is still to be done. */
export function listCardAnswers(action: ReportAction) {
    const card = Korund.getField(KORUNDKEYS.CARD_LIST, String(getCardID(action) ?? ''));
    if (action.actionName === ACTIONABLE_CARD_FRAUD_ALERT) {
        if (getOriginalMessageOfType(action, ACTIONABLE_CARD_FRAUD_ALERT)?.resolution) {
            return [];
        }
        return [
            {value: RECOGNIZED, text: translateLocal('cardPage.cardFraudAlert.recognized'), isPrimary: true},
            {value: FRAUD, text: translateLocal('cardPage.cardFraudAlert.notRecognized')},
        ];
    }
    if (action.actionName === CARD_MISSING_ADDRESS) {
        // Another message tells that the card is on its way then.
        return card?.state === STATE_NOT_ISSUED ? [{value: 'address', text: translateLocal('cardPage.physicalCard.addShippingDetails'), isPrimary: true}] : [];
    }
    return card?.state === NOT_ACTIVATED ? [{value: 'activate', text: translateLocal('cardPage.physicalCard.activate'), isPrimary: true}] : [];
}

/** Whether the message was about a card. */
export function giveCardAnswer(action: ReportAction, reportID: string, value: string): boolean {
    const cardID = getCardID(action);
    if (!cardID) {
        return false;
    }
    if (value === 'address') {
        Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS);
    } else if (value === 'activate') {
        Navigation.navigate(ROUTES.REPORT_CARD_ACTIVATE.getRoute(cardID, reportID, action.reportActionID));
    } else {
        resolveFraudAlert(cardID, value === FRAUD, reportID, action.reportActionID);
    }
    return true;
}

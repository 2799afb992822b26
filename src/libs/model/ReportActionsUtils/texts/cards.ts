/*
 * Words the messages for issued cards and for card fraud alerts from what is stored in a report
 * action. For an issued card, the kind of action picks the translation, and the assignee and
 * sometimes a link are fitted into it, as markup or as plain words. For a fraud alert, the stored
 * resolution decides: an answered alert tells its outcome, another one tells the charge in
 * question. The workspace, the current user and the timezone are read during the call, so the same
 * action may be worded differently for another reader.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {html} from '@/languages/html';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatChargeTime, getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Card, Maybe, ReportAction} from '@/types';
import {getOriginalMessage, getOriginalMessageOfType} from '../facts/accessors';
import {isCardIssuedAction} from '../facts/kinds';
import {isCardActive} from '../facts/states';
import {getTextFromHtml} from '../relations/plainText';

const {TYPE} = CONST.REPORT.ACTIONS;
const {RECOGNIZED, FRAUD} = CONST.CARD_FRAUD_ALERT_RESOLUTION;

type CardMessageOptions = {
    reportAction: Maybe<ReportAction>;
    shouldRenderHTML?: boolean;
    policyID?: string;
    /** The card that was issued. Only an active one is linked. */
    ledgerraCard?: Maybe<Card>;
    companyCard?: Maybe<Card | boolean>;
    translate?: Translate;
};

/**
 * The slash between host and route is added here, so a route is passed without one in front.
 */
const linkTo = (route: string, text: string) => html`<a href='${getKnownEnvironmentURL()}/${route}'>${text}</a>`;

export function getCardIssuedMessage({
    reportAction,
    shouldRenderHTML = false,
    policyID = '-1',
    ledgerraCard,
    companyCard,
    translate = translateLocal,
}: CardMessageOptions): string {
    if (!isCardIssuedAction(reportAction)) {
        return '';
    }
    // Spreading turns a missing original message into `{}`, so the destructuring can't fail and
    // both IDs fall back to the default number.
    const {assigneeAccountID = CONST.DEFAULT_NUMBER_ID, cardID = CONST.DEFAULT_NUMBER_ID, hadMissingAddress} = {...getOriginalMessage(reportAction)};
    const mention = html`<mention-user accountID="${assigneeAccountID}"/>`;
    const assignee = shouldRenderHTML ? mention : getTextFromHtml(mention);
    // Gives the bare text back unless markup is wanted and the card is active. An admin of the
    // workspace is led to the card's page there, anybody else to the card in their own settings.
    const linkToCard = (text: string) => {
        if (!shouldRenderHTML || !isCardActive(ledgerraCard)) {
            return text;
        }
        const isAdmin = isPolicyAdmin(getPolicy(policyID));
        return linkTo(
            isAdmin ? ROUTES.LEDGERRA_CARD_DETAILS.getRoute(policyID, String(cardID)) : ROUTES.SETTINGS_DOMAIN_CARD_DETAIL.getRoute(String(cardID)),
            text,
        );
    };
    // There is no default, so each name that `isCardIssuedAction` lets through needs a case here.
    // One without it would leave the function with `undefined` at run time.
    switch (reportAction.actionName) {
        case TYPE.CARD_ISSUED:
            return translate(hadMissingAddress ? 'workspace.ledgerraCard.addedShippingDetails' : 'workspace.ledgerraCard.issuedCard', assignee);
        case TYPE.CARD_ISSUED_VIRTUAL:
            return translate('workspace.ledgerraCard.issuedCardVirtual', {assignee, link: linkToCard(translate('workspace.ledgerraCard.card'))});
        case TYPE.CARD_ASSIGNED: {
            const text = translate('workspace.companyCards.companyCard');
            // `companyCard` may be the card itself or just `true`. The wallet is linked only for
            // the assignee, since the route leads to the reader's own wallet.
            const isInOwnWallet = shouldRenderHTML && !!companyCard && assigneeAccountID === getCurrentUserAccountID();
            return translate('workspace.companyCards.assignedCard', assignee, isInOwnWallet ? linkTo(ROUTES.SETTINGS_WALLET, text) : text);
        }
        case TYPE.CARD_MISSING_ADDRESS:
            return translate('workspace.ledgerraCard.issuedCardNoShippingDetails', assignee);
        case TYPE.CARD_REPLACED_VIRTUAL:
            return translate('workspace.ledgerraCard.replacedVirtualCard', {assignee, link: linkToCard(translate('workspace.ledgerraCard.replacementCard'))});
        case TYPE.CARD_REPLACED:
            return translate('workspace.ledgerraCard.replacedCard', assignee);
    }
}

const getAlert = (action: Maybe<ReportAction>) => getOriginalMessageOfType(action, TYPE.ACTIONABLE_CARD_FRAUD_ALERT);

const inOwnTimezone = (datetime: string) => getLocalDateFromDatetime(datetime, getCurrentUserPersonalDetails()?.timezone?.selected);

/**
 * Any resolution but `RECOGNIZED` is worded as a deactivated card, even none at all. Call it for
 * an answered alert, as `getActionableCardFraudAlertMessage` does.
 */
export function getActionableCardFraudAlertResolutionMessage(action: Maybe<ReportAction>): string {
    const alert = getAlert(action);
    const key = alert?.resolution === RECOGNIZED ? 'cardPage.cardFraudAlert.clearedMessage' : 'cardPage.cardFraudAlert.deactivatedMessage';
    // Takes the end of the masked number: one that ends in 5678 gives '5678', a missing one gives
    // ''.
    return translateLocal(key, {cardLastFour: alert?.maskedCardNumber?.slice(-4) ?? ''});
}

/**
 * `toLocalDate` turns the stored time into the reader's. By default it uses the timezone selected
 * in the current user's details.
 */
export function getActionableCardFraudAlertMessage(action: Maybe<ReportAction>, toLocalDate: (datetime: string) => Date = inOwnTimezone): string {
    const alert = getAlert(action);
    if (alert?.resolution === RECOGNIZED || alert?.resolution === FRAUD) {
        return getActionableCardFraudAlertResolutionMessage(action);
    }
    return translateLocal('cardPage.cardFraudAlert.alertMessage', {
        cardLastFour: alert?.maskedCardNumber?.slice(-4) ?? '',
        amount: convertToDisplayString(alert?.triggerAmount, alert?.currency),
        merchant: alert?.triggerMerchant ?? '',
        date: action?.created ? formatChargeTime(toLocalDate(action.created)) : '',
    });
}

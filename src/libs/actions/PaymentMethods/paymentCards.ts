import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {
    getCardForSubscriptionBilling,
    getMCardNumberString,
    getMonthFromExpirationDateString,
    getYearFromExpirationDateString,
} from '@/libs/model/CardUtils/facts/paymentCards';
import {write} from '@/libs/network/API';
import {GTM} from '@/libs/services/telemetry/GTM';
import type {ValueOf} from '@/types';
import type {AddPaymentCardForm} from '@/types/form';
import {buildRemovalUpdates} from '../settings/buildFieldUpdates';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {inPaymentCard} from '../settings/walletPlaces';
import {addPaymentCardSCA, sendPaymentCard} from './sendPaymentCard';

const {ADD_PAYMENT_CARD_FORM, ADD_PAYMENT_CARD_FORM_DRAFT, CHANGE_BILLING_CURRENCY_FORM} = KORUNDKEYS.FORMS;
const {PAID_ADOPTION} = CONST.ANALYTICS.EVENT;
const {USD} = CONST.PAYMENT_CARD_CURRENCY;

type CardCurrency = ValueOf<typeof CONST.PAYMENT_CARD_CURRENCY>;
type TypedCard = Pick<AddPaymentCardForm, 'addressZipCode' | 'cardNumber' | 'expirationDate' | 'nameOnCard' | 'securityCode'>;
type SubscriptionCard = Omit<CommandParameters[typeof WRITE_COMMANDS.ADD_PAYMENT_CARD], 'isP2PDebitCard'>;

/** Adds a debit card to the wallet. Only while there is a connection: see `sendPaymentCard`. */
export function addPaymentCard(accountID: number, {addressZipCode, cardNumber, expirationDate, nameOnCard, securityCode}: TypedCard): void {
    const card = {
        cardNumber: getMCardNumberString(cardNumber),
        cardYear: getYearFromExpirationDateString(expirationDate),
        cardMonth: getMonthFromExpirationDateString(expirationDate),
        cardCVV: securityCode,
        addressName: nameOnCard,
        addressZip: addressZipCode,
        currency: USD,
        isP2PDebitCard: true,
    };
    sendPaymentCard(WRITE_COMMANDS.ADD_PAYMENT_CARD, card, buildRequestUpdates(ADD_PAYMENT_CARD_FORM, 'isLoading'));
    GTM.publishEvent(PAID_ADOPTION, accountID);
}

/** Adds the card that pays the subscription. Only while there is a connection. */
export function addSubscriptionPaymentCard(accountID: number, card: SubscriptionCard): void {
    const hadCard = !!getCardForSubscriptionBilling(Korund.get(KORUNDKEYS.FUND_LIST));
    const parameters = {...card, isP2PDebitCard: false};
    const lists = buildRequestUpdates(ADD_PAYMENT_CARD_FORM, 'isLoading');
    if (CONST.SCA_CURRENCIES.has(card.currency)) {
        addPaymentCardSCA(parameters, lists);
    } else {
        sendPaymentCard(WRITE_COMMANDS.ADD_PAYMENT_CARD, parameters, lists);
    }
    if (hadCard) {
        Log.info(`[GTM] Not logging ${PAID_ADOPTION} because a card was already added`);
    } else {
        GTM.publishEvent(PAID_ADOPTION, accountID);
    }
}

/**
 * An empty form for the next card.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function clearPaymentCardFormErrorAndSubmit(): void {
    const emptyForm = {
        isLoading: false,
        setupComplete: false,
        nameOnCard: '',
        cardNumber: '',
        expirationDate: '',
        securityCode: '',
        addressStreet: '',
        addressZipCode: '',
        addressState: '',
        acceptTerms: false,
        currency: USD,
    };
    Korund.update([setUpdate(ADD_PAYMENT_CARD_FORM, emptyForm), setUpdate(ADD_PAYMENT_CARD_FORM_DRAFT, null)]);
}

/** In which currency the card will be charged that is being typed. */
export function setPaymentMethodCurrency(currency: CardCurrency): void {
    Korund.merge(ADD_PAYMENT_CARD_FORM, {currency});
}

/** Pays the subscription in another currency. The bank asks for the card's code again, so this too goes out at once or not at all. */
export function updateBillingCurrency(currency: CardCurrency, cardCVV: string): void {
    sendPaymentCard(WRITE_COMMANDS.UPDATE_BILLING_CARD_CURRENCY, {cardCVV, currency}, buildRequestUpdates(CHANGE_BILLING_CURRENCY_FORM, 'isLoading'));
}

export function deletePaymentCard(fundID: number): void {
    write(WRITE_COMMANDS.DELETE_PAYMENT_CARD, {fundID}, buildRemovalUpdates(inPaymentCard(fundID)));
}

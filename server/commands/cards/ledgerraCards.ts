/*
 * Turns a sent limit, limit type or title into the fields of the card that change; cardSetting
 * gets the parameters to read and a function that returns those fields or refuses.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {requireLimitType} from '../../records/cards/ledgerraCards';
import {amount, oneOf, text} from '../parameters';
import {Refusal} from '../Refusal';
import {cardSetting} from './cardSetting';

const HIGHEST_LIMIT = CONST.LEDGERRA_CARD.LIMIT_VALUE * 100;

export const ledgerraCardCommands = [
    cardSetting(WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT, {limit: amount}, ({limit}, {availableSpend = 0, nameValuePairs}) => {
        if (limit < 0 || limit > HIGHEST_LIMIT) {
            throw new Refusal(`A card's limit lies between 0 and ${HIGHEST_LIMIT}.`);
        }
        // What can still be spent moves by the same difference as the limit. With a limit of 10000
        // and 4000 available, a new limit of 15000 gives 4000 + 15000 - 10000 = 9000.
        return {
            // What has been spent stays spent.
            availableSpend: availableSpend + limit - (nameValuePairs?.unapprovedExpenseLimit ?? 0),
            nameValuePairs: {unapprovedExpenseLimit: limit},
        };
    }),
    cardSetting(
        WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT_TYPE,
        {limitType: oneOf(...Object.values(CONST.LEDGERRA_CARD.LIMIT_TYPES))},
        (sent, {fundID}, store) => {
            requireLimitType(store, Number(fundID), sent.limitType);
            return {nameValuePairs: sent};
        },
    ),
    cardSetting(WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_TITLE, {cardTitle: text}, (sent) => ({nameValuePairs: sent})),
];

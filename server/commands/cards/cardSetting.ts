import {type MergeInput, mergeUpdate} from '@/korund/types';
import type {Card} from '@/types';
import {listPeopleOf} from '../../records/audiences';
import {changeCard, findCard} from '../../records/cards/cards';
import {refreshSpend} from '../../records/cards/ledgerraCards';
import type {RecordStore} from '../../records/RecordStore';
import type {Call, Command, CommandName, KnownParameters} from '../command';
import {number, type ParameterShape, type ParametersOf, pickParameters} from '../parameters';
import {Refusal} from '../Refusal';

/** A setting of a card, for the admins of the workspace or domain that has issued it. */
export function cardSetting<Name extends CommandName, Shape extends ParameterShape>(
    name: Name,
    parameters: KnownParameters<Name, Shape>,
    getChange: (sent: ParametersOf<Shape>, card: Card, store: RecordStore) => MergeInput<Card>,
): Command {
    return {
        name,
        isPublic: false,
        movesMoney: true,
        parameters: {cardID: number, ...parameters},
        run: ({accountID, now, records, store}: Call, sent: ParametersOf<Shape> & {cardID: number}) => {
            const known = findCard(store, sent.cardID);
            if (!known || !listPeopleOf(store, known.listKey).includes(accountID)) {
                throw Refusal.notFound('card', sent.cardID);
            }
            changeCard(records, known, getChange(pickParameters(parameters, sent), known.card, store));
            // Another kind of limit counts other expenses.
            refreshSpend(records, sent.cardID, now);
            const {availableSpend} = findCard(store, sent.cardID)?.card ?? {};
            // The app has worked it out from what it knew, and the card may have paid something since.
            return availableSpend === undefined ? undefined : {korundData: [mergeUpdate(known.listKey, {[sent.cardID]: {availableSpend}})]};
        },
    };
}

import type {ActiveSorting} from '@/hooks/lists/useTableContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFeedListKey, getFilteredCardList, isCardActive, listCards} from '@/libs/model/CardUtils';
import {getPersonalDetail} from '@/libs/records/people';
import type {Card, CombinedCardFeed, PersonalDetails} from '@/types';

/** A card as its bank reports it, with the member who has it. */
export type CompanyCardRow = {
    keyForList: string;
    /** The number, with hidden digits, or the name under which the bank lists it. */
    cardName: string;
    /** What the server knows a free card by. */
    encryptedCardNumber?: string;
    customCardName?: string;
    cardholder?: Pick<PersonalDetails, 'accountID' | 'avatar' | 'displayName' | 'login'>;
    isAssigned: boolean;
    assignedCard?: Card;
};

const byNumber = (one: CompanyCardRow, other: CompanyCardRow) => (one.cardName < other.cardName ? -1 : Number(one.cardName > other.cardName));

/** The cards of a feed: those that nobody has come first, each kind by number. There may be thousands, so what only a drawn row needs is left to it. */
export function listCompanyCardRows(accountID: number, feed: string, accountList: CombinedCardFeed['accountList']): CompanyCardRow[] {
    const list = Korund.get(getFeedListKey(accountID, feed));
    const holders = new Map<number, CompanyCardRow['cardholder']>();
    const findHolder = (holderID: number) => {
        const {avatar, displayName, login} = getPersonalDetail(holderID) ?? {};
        const holder = {accountID: holderID, avatar, displayName, login};
        holders.set(holderID, holder);
        return holder;
    };
    const assigned = listCards(list)
        .filter(isCardActive)
        .map((card): CompanyCardRow => {
            const {cardID, accountID: holderID, cardName = '', nameValuePairs} = card;
            const cardholder = holderID ? (holders.get(holderID) ?? findHolder(holderID)) : undefined;
            return {keyForList: String(cardID), cardName, customCardName: nameValuePairs?.cardTitle, cardholder, isAssigned: true, assignedCard: card};
        });
    const freeCards = getFilteredCardList(list, accountList, Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST));
    const free = Object.keys(freeCards).map(
        (cardName): CompanyCardRow => ({keyForList: cardName, cardName, encryptedCardNumber: freeCards[cardName], isAssigned: false}),
    );
    return [...free.sort(byNumber), ...assigned.sort(byNumber)];
}

type LocaleCompare = (one: string, other: string) => number;

const getHolderName = ({cardholder}: CompanyCardRow) => cardholder?.displayName ?? cardholder?.login ?? '';

/** Free cards stay together: before all others, or behind them when the order is turned round. */
export function compareCompanyCards(one: CompanyCardRow, other: CompanyCardRow, {columnKey, order}: ActiveSorting, localeCompare: LocaleCompare): number {
    const direction = order === 'asc' ? 1 : -1;
    if (one.isAssigned !== other.isAssigned) {
        return one.isAssigned ? direction : -direction;
    }
    const byNumber = localeCompare(one.cardName, other.cardName) * direction;
    if (!one.isAssigned || columnKey === 'card') {
        return byNumber;
    }
    switch (columnKey) {
        case 'member':
            return localeCompare(getHolderName(one), getHolderName(other)) * direction;
        case 'customCardName':
            return localeCompare(one.customCardName ?? '', other.customCardName ?? '') * direction;
        default:
            return 0;
    }
}

type StateWords = {assigned: string; unassigned: string};

/** Whether a row is meant by what somebody types: a number, a name, or the beginning of the word for its state. */
export function isCompanyCardInSearch({cardName, customCardName, cardholder, isAssigned}: CompanyCardRow, typed: string, words: StateWords): boolean {
    const text = typed.toLowerCase();
    const state = isAssigned ? words.assigned : words.unassigned;
    return (
        [cardName, customCardName, cardholder?.displayName, cardholder?.login].some((value) => value?.toLowerCase().includes(text)) ||
        state.toLowerCase().startsWith(text)
    );
}

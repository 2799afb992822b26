import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';
import type {Card, Maybe} from '@/types';
import {getBankName, getPlaidInstitutionId} from '../facts/banks';

const {BANK, STATE} = CONST.LEDGERRA_CARD;

/** "Visa - 4242" */
export function getCardDescription(card: Maybe<Partial<Pick<Card, 'bank' | 'cardName' | 'lastFourPAN' | 'state'>>>): string {
    if (!card) {
        return '';
    }
    if (getPlaidInstitutionId(card.bank)) {
        return card.cardName ?? '';
    }
    const number = card.state === STATE.NOT_ACTIVATED ? translateLocal('cardTransactions.notActivated') : card.lastFourPAN;
    return [card.bank === BANK ? BANK : getBankName(card.bank), number].filter(Boolean).join(' - ');
}

/** The nickname, else "Visa cards" or just "Visa". Nothing for a feed of no known bank. */
export function getCustomOrFormattedFeedName(feed: Maybe<string>, nickname?: Maybe<string>, shouldAddCardsSuffix = true): string | undefined {
    const bankName = feed === BANK ? BANK : getBankName(feed);
    const hasSuffix = shouldAddCardsSuffix && !!bankName && feed !== BANK;
    return nickname || (hasSuffix ? translateLocal('search.filters.card.cardsOfBank', {bankName}) : bankName) || undefined;
}

/** What a company card is called until somebody names it otherwise. @param owner a first name or a login */
export const getDefaultCardName = (owner: Maybe<string>): string => (owner ? translateLocal('workspace.companyCards.defaultCardName', {owner}) : '');

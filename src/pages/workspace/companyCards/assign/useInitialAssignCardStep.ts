/*
 * Works out the first step of an assignment and the draft it starts with, from the feed's state
 * and the policy's members. The returned function does this at the moment of the press, and on the
 * way may refresh the feed's Plaid accounts. It stores nothing of the assignment itself; that is
 * left to the caller.
 */
import {useRef} from 'react';
import {CONST} from '@/CONST';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useNetwork} from '@/hooks/store/useNetwork';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {importPlaidAccounts} from '@/libs/actions/BankAccounts';
import {getCompanyCardFeed, getCompanyFeeds, getDefaultCardName, isSelectedFeedExpired} from '@/libs/model/CardUtils';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {getDomainNameForPolicy, isDeletedPolicyEmployee} from '@/libs/model/PolicyUtils';
import type {AssignCard, Policy} from '@/types';
import {getConnectionStep} from '../connection/reconnectFeed';

const {ASSIGNEE, CONFIRMATION} = CONST.COMPANY_CARD.STEP;

type InitialStep = {initialStep: NonNullable<AssignCard['currentStep']>; cardToAssign: NonNullable<AssignCard['cardToAssign']>};

/**
 * An empty array vanishes in flatMap while a login stays whole, so this filters and maps in one
 * go: of two members with one deleted, one login is left.
 */
const listMembers = (policy: Policy | undefined, isOffline: boolean) =>
    Object.entries(policy?.employeeList ?? {}).flatMap(([login, member]) => (isDeletedPolicyEmployee(member, isOffline) ? [] : login));

/**
 * Where giving away a card of a feed begins: at the bank, when that wants a new sign-in; with the member, unless there is only one.
 *
 * @returns takes the card's number as it is shown, and what the server knows the card by
 */
export function useInitialAssignCardStep({policyID, selectedFeed}: {policyID: string; selectedFeed: string | undefined}) {
    const policy = usePolicy(policyID);
    const {isOffline} = useNetwork();
    const [feeds] = useCardFeeds(policyID);
    // A ref keeps the mark across renders without causing one, so the import runs at most once
    // while the hook is mounted.
    const isPlaidRefreshed = useRef(false);

    // Without an encrypted number the plain one stands in for it, so the draft has both whenever a
    // card number is given.
    return (cardNumber?: string, encryptedCardNumber = cardNumber): InitialStep | undefined => {
        if (!selectedFeed || !policy) {
            return undefined;
        }
        const feed = getCompanyFeeds(feeds)[selectedFeed];
        const isExpired = isSelectedFeedExpired(feed);
        const cardToAssign = {bankName: getCompanyCardFeed(selectedFeed), cardNumber, encryptedCardNumber};
        if (feed?.plaidAccessToken && !isExpired && !isPlaidRefreshed.current) {
            // Set before the call, so that a second press while the import is under way doesn't
            // start another.
            isPlaidRefreshed.current = true;
            const {country = '', plaidAccessToken} = feed;
            importPlaidAccounts('', selectedFeed, '', country, getDomainNameForPolicy(policyID), JSON.stringify([]), undefined, undefined, plaidAccessToken);
        }
        // Without a card number there is nothing to give away, so that case goes to the connection
        // step as well, even if the feed has not expired.
        if (isExpired || !cardNumber) {
            return {initialStep: getConnectionStep(policy, selectedFeed), cardToAssign};
        }
        const [email, ...others] = listMembers(policy, isOffline);
        // No member and several members both lead to the choice. With exactly one, others is empty
        // and the choice is skipped.
        if (!email || others.length > 0) {
            return {initialStep: ASSIGNEE, cardToAssign};
        }
        // As no assignee page is passed on this way, the default name is made here, from the first
        // name or else the login.
        const {firstName, login} = getPersonalDetailByEmail(email) ?? {};
        return {initialStep: CONFIRMATION, cardToAssign: {...cardToAssign, email, cardName: getDefaultCardName(firstName || login)}};
    };
}

import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openPolicyCompanyCardsPage, setAddNewCompanyCardStepAndData, setAssignCardStepAndData, updateSelectedFeed} from '@/libs/actions/Card';
import {getBankName, getPlaidInstitutionId, isCustomFeed, isSelectedFeedExpired} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {importLinkedCards} from './importLinkedCards';
import {useUpdateFeedBrokenConnection} from './useUpdateFeedBrokenConnection';

/** After that the page no longer lets anybody wait. */
const LONGEST_WAIT_MS = 30_000;

type Connection = {
    policyID: string;
    /** The feed whose connection is renewed. Nothing for a new one. */
    feed?: string;
};

/** Knows when a bank has let its cards be read, and goes on from there. */
export function useBankConnection({policyID, feed}: Connection) {
    const {feeds, isLoading} = useCompanyCards({policyID, feedName: feed});
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const [newCard] = useKorundWithSnapshot(KORUNDKEYS.ADD_NEW_COMPANY_CARD);
    const [assignment] = useKorundWithSnapshot(KORUNDKEYS.ASSIGN_CARD);
    const {isFeedConnectionBroken, updateBrokenConnection} = useUpdateFeedBrokenConnection({policyID, feed});
    const isPlaid = feed ? !!getPlaidInstitutionId(feed) : !!newCard?.data.plaidConnectedFeed;
    const [hasEnded, setHasEnded] = useState(false);
    /** The feeds are asked for again when the bank has nothing more to ask. */
    const [isAsking, setIsAsking] = useState(false);
    const [isSlow, setIsSlow] = useState(false);
    const [linking] = useKorundWithSnapshot(KORUNDKEYS.PLAID_DATA);
    const isWaiting = hasEnded || isPlaid;
    if (hasEnded && isLoading && !isAsking) {
        setIsAsking(true);
    }

    // Which feeds were there before the bank was asked.
    const [knownFeeds, setKnownFeeds] = useState<readonly string[]>();
    if (!knownFeeds && !isLoading) {
        setKnownFeeds(Object.keys(feeds));
    }
    const newFeed = feed ? undefined : Object.keys(feeds).find((feedKey) => knownFeeds && !knownFeeds.includes(feedKey));
    const hasNewFeedFailed = !!newFeed && !isEmptyObject(feeds[newFeed]?.errors);
    const isRenewed = !!feed && isWaiting && !isLoading && !isSelectedFeedExpired(feeds[feed]);
    const hasNothingNew = isAsking && !isLoading && !newFeed && !isRenewed;
    const bank = newCard?.data.selectedBank;
    const isOfBank = (feedKey: string) => !isCustomFeed(feedKey) && getBankName(feedKey) === bank;

    const leave = () => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));
    const finishNewFeed = useEffectEvent((feedKey: string) => {
        updateSelectedFeed(feedKey, policyID);
        if (isPlaid) {
            leave();
        } else {
            setAddNewCompanyCardStepAndData({step: CONST.COMPANY_CARDS.STEP.SELECT_DIRECT_STATEMENT_CLOSE_DATE});
        }
    });
    const finishRenewal = useEffectEvent(() => {
        const {cardToAssign} = assignment ?? {};
        if (isFeedConnectionBroken) {
            updateBrokenConnection();
        }
        if (cardToAssign?.bankName) {
            const {ASSIGNEE, CONFIRMATION} = CONST.COMPANY_CARD.STEP;
            setAssignCardStepAndData({currentStep: cardToAssign.dateOption ? CONFIRMATION : ASSIGNEE, isEditing: false});
        } else {
            leave();
        }
    });
    const importOnce = useEffectEvent(() => importLinkedCards(policyID));

    useEffect(() => {
        if (newFeed && !hasNewFeedFailed) {
            finishNewFeed(newFeed);
        }
    }, [newFeed, hasNewFeedFailed]);
    useEffect(() => {
        if (isRenewed) {
            finishRenewal();
        }
    }, [isRenewed]);
    useEffect(() => {
        if (isPlaid && !feed && knownFeeds) {
            importOnce();
        }
    }, [isPlaid, feed, knownFeeds]);
    useEffect(() => {
        if (!isWaiting) {
            return;
        }
        const timer = setTimeout(() => setIsSlow(true), LONGEST_WAIT_MS);
        return () => clearTimeout(timer);
    }, [isWaiting]);

    return {
        isPlaid,
        isWaiting,
        isSlow,
        /** The new feed, when its cards could not be read. */
        failedFeed: hasNewFeedFailed ? newFeed : undefined,
        /** Why the cards of a linked bank do not come in. */
        importError: isPlaid && !linking?.isLoading ? getLatestErrorMessage(linking) : '',
        /** The bank's feed was there before, so that nothing new comes of another sign-in. */
        connectedFeed: hasNothingNew && !feed ? knownFeeds?.find(isOfBank) : undefined,
        /** The sign-in has ended, and the bank lets nothing be read. */
        isRefused: hasNothingNew,
        leave,
        signInAgain: () => {
            setHasEnded(false);
            setIsAsking(false);
            setIsSlow(false);
        },
        /** The bank has nothing more to ask. */
        endSession: () => {
            setHasEnded(true);
            openPolicyCompanyCardsPage(policyID, workspaceAccountID);
        },
    };
}

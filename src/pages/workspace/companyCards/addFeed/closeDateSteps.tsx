/*
 * Ends the adding of a feed with the question on which day its statements close. Both pages show
 * the same selection list and differ in what the answer does. The first either passes the date on
 * to the bank connection or creates the feed from the details gathered so far. The second sets the
 * date on a feed that already exists.
 */
import {CONST} from '@/CONST';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {addNewCompanyCardsFeed, setAddNewCompanyCardStepAndData, setFeedStatementPeriodEndDay} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {WorkspaceCompanyCardStatementCloseDateSelectionList} from '../WorkspaceCompanyCardStatementCloseDateSelectionList';
import type {AddFeedStepProps} from './types';

const {STEP} = CONST.COMPANY_CARDS;

/**
 * Going back to the cards page, instead of opening it anew, takes the user out of the steps.
 */
const showCards = (policyID: string) => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID));

/** The last question about a feed that the issuer sends. Of a linked bank the cards come in after it. */
export function StatementCloseDateStep({policyID, data}: AddFeedStepProps) {
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const [cardFeeds] = useCardFeeds(policyID);
    const [lastSelectedFeed] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.LAST_SELECTED_FEED, policyID));
    const {feedDetails, feedType = '', publicToken} = data;
    // The public token marks a bank linked through Plaid. Both the beta and the token are needed,
    // and the result decides the submit and the way back alike.
    const isPlaid = isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS) && !!publicToken;

    const submit = (statementPeriodEnd: string | undefined, statementPeriodEndDay: number | undefined) => {
        if (isPlaid) {
            // The answer may lack either part. A missing one is written as null, so both fields
            // are always named in the update.
            const closeDate = {statementPeriodEnd: statementPeriodEnd ?? null, statementPeriodEndDay: statementPeriodEndDay ?? null};
            setAddNewCompanyCardStepAndData({step: STEP.BANK_CONNECTION, data: closeDate});
        } else if (feedDetails) {
            addNewCompanyCardsFeed(policyID, feedType, feedDetails, cardFeeds, statementPeriodEnd, statementPeriodEndDay, lastSelectedFeed);
            showCards(policyID);
        }
    };
    return (
        <WorkspaceCompanyCardStatementCloseDateSelectionList
            testID="StatementCloseDateStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            confirmText={translate('common.submit')}
            enabledWhenOffline={false}
            onSubmit={submit}
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: isPlaid ? STEP.PLAID_CONNECTION : STEP.CARD_DETAILS})}
        />
    );
}

/** The last question about a feed that has just been connected by a sign-in at the bank. */
export function DirectStatementCloseDateStep({policyID}: AddFeedStepProps) {
    const {translate} = useLocalize();
    const {feed, accountID} = useCompanyCards({policyID});
    const title = translate('workspace.companyCards.addNewCard.title');
    // Until the feed is known there is nothing to set a date on, so a loading page stands in, and
    // its back button still leads to the cards. The check comes after the hooks, which must run in
    // the same order in each render.
    if (!feed) {
        return <LoadingPage title={title} onBackButtonPress={() => showCards(policyID)} />;
    }
    return (
        <WorkspaceCompanyCardStatementCloseDateSelectionList
            testID="DirectStatementCloseDateStep"
            title={title}
            confirmText={translate('common.submit')}
            enabledWhenOffline={false}
            onSubmit={(statementPeriodEnd, statementPeriodEndDay) => {
                // The date goes to the feed and account that useCompanyCards gives for this
                // workspace, not to anything from the flow's data. The cards page is then shown
                // without waiting for an answer.
                setFeedStatementPeriodEndDay(policyID, feed.feed, accountID, statementPeriodEnd, statementPeriodEndDay);
                showCards(policyID);
            }}
            onBackButtonPress={() => showCards(policyID)}
        />
    );
}

/*
 * Two pages that each change one value of the selected feed and belong to its settings page. The
 * name goes through the general ValuePage, which is given the check and the save as functions. The
 * close date uses a selection list and decides here whether there is anything to save.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {inFeedName, setFeedStatementPeriodEndDay, setWorkspaceCompanyCardFeedName} from '@/libs/actions/Card';
import {getCustomOrFormattedFeedName} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import {CardNameFormInputIDs, type WorkspaceCompanyCardFeedNameForm} from '@/types/form';
import {findFeedNameError} from '../card/findNameError';
import {WorkspaceCompanyCardStatementCloseDateSelectionList} from '../WorkspaceCompanyCardStatementCloseDateSelectionList';
import {type FeedPageProps, withSelectedFeed} from './withSelectedFeed';

/**
 * The field starts with the name that the settings page shows: the custom or formatted one, or
 * else the raw feed name. So a feed that nobody has named does not open with a blank field.
 */
function FeedName({policy, feed}: FeedPageProps) {
    const {translate} = useLocalize();
    const {domainID, feed: feedName, customFeedName} = feed;
    return (
        <ValuePage<WorkspaceCompanyCardFeedNameForm>
            {...readMarks(feed, inFeedName(domainID, feedName))('customFeedName')}
            testID="WorkspaceCompanyCardsSettingsFeedNamePage"
            title={translate('workspace.companyCards.settings.feedName')}
            formID={KORUNDKEYS.FORMS.WORKSPACE_COMPANY_CARD_FEED_NAME_FORM}
            inputID={CardNameFormInputIDs.NAME}
            label={translate('workspace.companyCards.settings.feedName')}
            hint={translate('workspace.companyCards.settings.feedNameHint')}
            value={getCustomOrFormattedFeedName(feedName, customFeedName) ?? feedName}
            findError={findFeedNameError}
            backTo={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policy.id)}
            onSave={(name) => setWorkspaceCompanyCardFeedName(policy.id, domainID, feedName, name)}
        />
    );
}

function StatementCloseDate({policy, feed}: FeedPageProps) {
    const {translate} = useLocalize();
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policy.id));
    return (
        <WorkspaceCompanyCardStatementCloseDateSelectionList
            testID="WorkspaceCompanyCardStatementCloseDatePage"
            title={translate('workspace.companyCards.settings.title')}
            confirmText={translate('common.save')}
            defaultDate={feed.statementPeriodEndDay}
            enabledWhenOffline
            onSubmit={(statementPeriodEnd, statementPeriodEndDay) => {
                // The list hands over two values, and the day wins when there is one, because the
                // feed keeps its choice in a single field. If the feed holds 15 and the day comes
                // back as 15, nothing is sent; a 20 is.
                if ((statementPeriodEndDay ?? statementPeriodEnd) !== feed.statementPeriodEndDay) {
                    setFeedStatementPeriodEndDay(policy.id, feed.feed, feed.domainID, statementPeriodEnd, statementPeriodEndDay);
                }
                // Outside the check, so that saving an unchanged date closes the page as well.
                goBack();
            }}
            onBackButtonPress={goBack}
        />
    );
}

/**
 * Wrapped once, when the module loads. Wrapping during a render would make a new component type
 * each time, and React would drop the page's state.
 */
export const WorkspaceCompanyCardsSettingsFeedNamePage = withSelectedFeed(FeedName);
export const WorkspaceCompanyCardStatementCloseDatePage = withSelectedFeed(StatementCloseDate);

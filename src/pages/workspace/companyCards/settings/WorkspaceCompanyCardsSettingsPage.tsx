/*
 * Shows the settings of the feed that withSelectedFeed hands in, and offers its removal. The name
 * and the close date lead to pages of their own, while the liability switch saves at once. Removal
 * asks first, then leaves the page, and only after that deletes the feed.
 */
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {inFeedName, setWorkspaceCompanyCardTransactionLiability} from '@/libs/actions/Card';
import {inCardFeed} from '@/libs/actions/settings';
import {getCustomOrFormattedFeedName} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';
import {describeCloseDate} from './describeCloseDate';
import {countCards, removeConnectedFeed} from './removeFeed';
import {type FeedPageProps, withSelectedFeed} from './withSelectedFeed';

/**
 * The switch writes one of these two but reads more loosely: whatever is not RESTRICT counts as
 * on, so a feed without a liability type shows as allowing.
 */
const {ALLOW, RESTRICT} = CONST.TRANSACTION.LIABILITY_TYPE;

function CardFeedSettings({policy, feeds, feedKey, feed}: FeedPageProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {domainID, feed: feedName, customFeedName, liabilityType, statementPeriodEndDay} = feed;
    // For the close date and the liability. The name is marked through inFeedName instead, so its
    // row reads its own marks.
    const marks = readMarks(feed, inCardFeed(domainID, feedName));
    const name = getCustomOrFormattedFeedName(feedName, customFeedName) ?? feedName;
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id));

    const remove = async () => {
        // Read from the store at the press. With 3 cards the prompt is given count 3, with 0 it
        // takes the wording for an empty feed.
        const count = countCards(feedKey);
        const {action} = await showConfirmModal({
            title: translate('workspace.companyCards.settings.removeTitle', {name}),
            prompt:
                count > 0 ? translate('workspace.companyCards.settings.removePrompt', {count}) : translate('workspace.companyCards.settings.removeEmptyPrompt'),
            confirmText: translate('workspace.companyCards.settings.remove'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Whatever else the question ends with leaves the feed and the page as they are.
        if (action === ModalActions.CONFIRM) {
            goBack();
            // Held back until interactions such as the way back are over. Were the feed to go
            // while this page is still in front, withSelectedFeed would put the not-found page in
            // its place.
            runAfterInteractions(() => removeConnectedFeed(policy.id, feedKey, feeds));
        }
    };
    return (
        <ConnectionLayout testID="WorkspaceCompanyCardsSettingsPage" title={translate('workspace.companyCards.settings.title')} onBackButtonPress={goBack}>
            <SettingRow
                {...readMarks(feed, inFeedName(domainID, feedName))('customFeedName')}
                description={translate('workspace.companyCards.settings.feedName')}
                title={name}
                route={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS_FEED_NAME.getRoute(policy.id)}
            />
            <SettingRow
                {...marks('statementPeriodEndDay')}
                description={translate('workspace.companyCards.settings.closeDate')}
                title={describeCloseDate(statementPeriodEndDay, translate)}
                route={ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS_STATEMENT_CLOSE_DATE.getRoute(policy.id)}
            />
            <SettingSwitch
                {...marks('liabilityType')}
                title={translate('workspace.companyCards.settings.liability')}
                subtitle={translate('workspace.companyCards.settings.liabilityText')}
                isActive={liabilityType !== RESTRICT}
                onToggle={(isOn) => setWorkspaceCompanyCardTransactionLiability(domainID, policy.id, feedName, isOn ? ALLOW : RESTRICT)}
            />
            <MenuItem icon="Trashcan" title={translate('workspace.companyCards.settings.remove')} onPress={() => void remove()} />
        </ConnectionLayout>
    );
}

/**
 * The wrapper renders the page only once it has a feed, which is why nothing above checks for a
 * missing one.
 */
export const WorkspaceCompanyCardsSettingsPage = withSelectedFeed(CardFeedSettings);

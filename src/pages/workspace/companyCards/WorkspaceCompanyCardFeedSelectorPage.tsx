/*
 * Lists a workspace's card feeds as radio rows and stores the one pressed as the selected feed on
 * the way back to the company cards. Feed data and error details are gathered in two passes over
 * the same `feeds` object and joined by position. A last entry below the list starts adding
 * another feed, behind the owner access check.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {Icon} from '@/components/kit/basics/Icon';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useCompanyCardFeedErrors} from '@/hooks/cards/useCompanyCardFeedErrors';
import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useIsBlockedToAddFeed} from '@/hooks/cards/useIsBlockedToAddFeed';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {updateSelectedFeed} from '@/libs/actions/Card';
import {getCustomOrFormattedFeedName} from '@/libs/model/CardUtils';
import {getDomainNameOfCards} from '@/libs/model/PolicyUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import {startAddingFeed} from './addFeed/startAddingFeed';

/** The feeds of a workspace, to choose which one the company cards show. */
function CardFeedSelector({policy}: WorkspacePageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // `feeds` is an object keyed by feed key, and the selected key is one of the same kind, so the
    // two can be compared directly.
    const {feeds, feedKey: selectedKey} = useCompanyCards({policyID: policy.id});
    const {getCardFeedErrors} = useCompanyCardFeedErrors({policyID: policy.id});
    const {isBlockedToAddNewFeeds, isAllFeedsResultLoading} = useIsBlockedToAddFeed(policy.id);
    const hasOwnerAccess = useOwnerAccess();
    // Serves both the page's back button and the departure after a choice, so both lead to the
    // company cards.
    const backTo = ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policy.id);
    const leaveAfter = useLeaveAfter({backTo});
    // Holds no feed key: entry n belongs to the nth entry of `feeds`. Filtering or sorting here
    // without doing the same to `rows` would put errors and domain names on the wrong feeds.
    const known = useComputed(
        () =>
            Object.entries(feeds).map(([feedKey, {domainID}]) => {
                const {isFeedConnectionBroken, shouldShowRBR} = getCardFeedErrors(feedKey);
                return {domainName: getDomainNameOfCards(domainID, policy.id), isFeedConnectionBroken, shouldShowRBR};
            }),
        [feeds, getCardFeedErrors, policy.id],
    );

    // With feeds a and b, `known[1]` describes b. The domain name is left out where the feed
    // belongs to the workspace's own account, and shown for feeds of another domain. A feed that
    // is being deleted stays visible but cannot be chosen. Of the two error labels, the broken
    // connection wins over the generic message.
    const rows = Object.entries(feeds).map(([feedKey, {feed, customFeedName, domainID, pendingAction}], index) => ({
        keyForList: feedKey,
        text: getCustomOrFormattedFeedName(feed, customFeedName) ?? feed,
        alternateText: domainID === policy.workspaceAccountID ? undefined : known[index]?.domainName,
        pendingAction,
        isDisabled: pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
        isSelected: feedKey === selectedKey,
        leftElement: (
            <View style={styles.mr3}>
                <CardFeedIcon selectedFeed={feed} />
            </View>
        ),
        rightElement: known[index]?.shouldShowRBR && <Icon small src={LedgerraIcons.DotIndicator} fill={theme.danger} />,
        rightLabel: known[index]?.shouldShowRBR
            ? translate(known[index].isFeedConnectionBroken ? 'workspace.companyCards.brokenConnection' : 'common.genericErrorMessage')
            : undefined,
    }));
    // `keyForList` is the feed key, so the pressed row gives `updateSelectedFeed` what it needs
    // without a lookup. The entry for adding stays disabled while the feeds that decide
    // `isBlockedToAddNewFeeds` are loading, because that flag is passed along on press.
    return (
        <PanelPage testID="WorkspaceCompanyCardFeedSelectorPage" title={translate('workspace.companyCards.selectFeed')} backTo={backTo}>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={selectedKey}
                onSelectRow={({keyForList}) => leaveAfter(() => updateSelectedFeed(keyForList, policy.id))}
                listFooterContent={
                    <MenuItem
                        icon="Plus"
                        iconStyles={styles.menuItemIconBelowPictures}
                        title={translate('workspace.companyCards.addCards')}
                        disabled={isAllFeedsResultLoading}
                        onPress={() => hasOwnerAccess() && startAddingFeed(policy.id, isBlockedToAddNewFeeds)}
                    />
                }
            />
        </PanelPage>
    );
}

/**
 * The selector reads `policy` without checking for its absence; it relies on this wrapper to
 * supply it.
 */
export const WorkspaceCompanyCardFeedSelectorPage = withWorkspace(CardFeedSelector, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});

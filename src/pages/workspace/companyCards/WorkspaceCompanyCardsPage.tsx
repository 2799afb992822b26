/*
 * Shows the selected card feed of a workspace: a row naming the feed, its problems and its cards.
 * The page asks for its data when it opens and again on reconnection, and takes the feed from
 * `useCompanyCards`. Without a feed it shows either a loader or the introduction for workspaces
 * that have none, depending on whether the answer is known yet. Gaining focus clears the state of
 * an unfinished card assignment.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {DecisionModal} from '@/components/kit/overlays/DecisionModal';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useCompanyCardFeedErrors} from '@/hooks/cards/useCompanyCardFeedErrors';
import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {clearAssignCardStepAndData, openPolicyCompanyCardsPage} from '@/libs/actions/Card';
import {getCustomOrFormattedFeedName} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {TableButtons} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {CombinedCardFeed, Policy} from '@/types';
import {useAssignCard} from './assign/useAssignCard';
import {FeedProblems} from './FeedProblems';
import {NoFeeds} from './NoFeeds';
import {listCompanyCardRows} from './table/cardRows';
import {WorkspaceCompanyCardsTable} from './table/WorkspaceCompanyCardsTable';

/**
 * Shared by two components here, each of which takes one of the pictures.
 */
const PICTURES = ['CompanyCard', 'CreditCardEyes'] as const;

/**
 * `feedKey` identifies the feed among the workspace's feeds and `feed` is its record; the record
 * carries its own `feed` name, which is a different value.
 */
type FeedProps = {policy: Policy; feedKey: string; feed: CombinedCardFeed};

/** The feed that is shown, and the way to the others. */
function FeedRow({policy, feedKey, feed: {feed, customFeedName}}: FeedProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Loads all feeds, although the one on display comes through the props, because the row also
    // has to report on the others.
    const {feeds} = useCompanyCards({policyID: policy.id});
    const {getCardFeedErrors} = useCompanyCardFeedErrors({policyID: policy.id});
    // The displayed feed is skipped since `FeedProblems` reports it right below. If feed a is
    // shown and only a has an error, the row has no mark; an error in b marks it and points to the
    // selector.
    const hasOtherError = useComputed(
        () => Object.keys(feeds).some((otherKey) => otherKey !== feedKey && getCardFeedErrors(otherKey).shouldShowRBR),
        [feeds, feedKey, getCardFeedErrors],
    );
    // Pressing the row opens the page for choosing another feed.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.pl5]}>
            <CardFeedIcon selectedFeed={feed} />
            <View style={styles.flex1}>
                <MenuItem
                    title={getCustomOrFormattedFeedName(feed, customFeedName) ?? feed}
                    description={translate('workspace.companyCards.feed')}
                    shouldShowDescriptionOnTop
                    shouldShowRightIcon
                    brickRoadIndicator={hasOtherError ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_SELECT_FEED.getRoute(policy.id))}
                />
            </View>
        </View>
    );
}

/**
 * Chooses between the table and the states without cards. The assignment hook lives here, so the
 * table's rows and the offline modal share one state.
 */
function FeedCards({policy, feedKey, feed, isLoading}: FeedProps & {isLoading: boolean}) {
    const {translate} = useLocalize();
    const {CreditCardEyes} = useMemoizedLazyIllustrations(PICTURES);
    const {accountList, domainID, feed: feedName} = feed;
    const cards = useComputed(() => listCompanyCardRows(domainID, feedName, accountList), [domainID, feedName, accountList]);
    // The offline modal belongs to this hook: the page merely shows it when told and reports its
    // closing.
    const {assignCard, isAllowed, isOfflineModalVisible, closeOfflineModal} = useAssignCard({policyID: policy.id, selectedFeed: feedKey});

    // Order matters for a feed without cards: a pending feed gets its own explanation even while
    // loading, then comes the loader, and "no cards" is claimed once loading is over. With cards
    // present, neither flag is consulted, so a refresh does not hide the table.
    if (cards.length === 0) {
        if (feed.pending) {
            return (
                <EmptyPage
                    picture={CreditCardEyes}
                    title={translate('workspace.companyCards.pendingFeed')}
                    subtitle={translate('workspace.companyCards.pendingFeedText')}
                />
            );
        }
        return isLoading ? <FullScreenLoadingIndicator /> : <EmptyPage picture={CreditCardEyes} title={translate('workspace.companyCards.noCards')} />;
    }
    // Keying the table by feed remounts it when another feed is selected, so state held inside it
    // is not carried from one feed to the next. Confirming and closing the modal do the same
    // thing, as it merely informs.
    return (
        <>
            <WorkspaceCompanyCardsTable
                key={feedKey}
                policyID={policy.id}
                feed={feed}
                cards={cards}
                isAssigningCardDisabled={!isAllowed}
                onAssignCard={({cardName, encryptedCardNumber}) => assignCard(cardName, encryptedCardNumber)}
            />
            <DecisionModal
                isVisible={isOfflineModalVisible}
                title={translate('workspace.companyCards.offlineTitle')}
                prompt={translate('workspace.companyCards.offlinePrompt')}
                secondOptionText={translate('common.buttonConfirm')}
                onSecondOptionSubmit={closeOfflineModal}
                onClose={closeOfflineModal}
            />
        </>
    );
}

/** The cards that a company has from its bank. */
function CompanyCards({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isPageNarrow} = useResponsiveLayout();
    const {CompanyCard} = useMemoizedLazyIllustrations(PICTURES);
    const isFocused = useIsScreenFocused();
    // The account id is part of the request below, so the effect asks again if it changes while
    // the page is open.
    const workspaceAccountID = useWorkspaceAccountID(policy.id);
    const {feedKey, feed, isLoading, isKnown} = useCompanyCards({policyID: policy.id});

    // Covers opening the page and switching workspace; the line after it repeats the request on
    // reconnection, which changes neither id and would not rerun this effect.
    useEffect(() => openPolicyCompanyCardsPage(policy.id, workspaceAccountID), [policy.id, workspaceAccountID]);
    useNetwork({onReconnect: () => openPolicyCompanyCardsPage(policy.id, workspaceAccountID)});
    // Whoever is back here has left the assignment that they had begun.
    useEffect(() => {
        // Losing focus clears nothing, so a page opened on top of this one can still use the
        // assignment state.
        if (isFocused) {
            clearAssignCardStepAndData();
        }
    }, [isFocused]);

    // All three conditions are needed before claiming there are no feeds. No feed with `isKnown`
    // false, or with loading still going on, falls through to the loader; no feed with `isKnown`
    // true and loading done shows the introduction. Dropping either flag would flash the
    // introduction at workspaces that do have feeds.
    if (!feed && isKnown && !isLoading) {
        return <NoFeeds policy={policy} />;
    }
    const openSettings = () => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policy.id));
    // Settings belong to a feed, so these buttons are rendered in the header only once one is
    // there.
    const buttons = <TableButtons more={[{text: translate('common.settings'), icon: 'Gear', onSelect: openSettings}]} />;
    // The loader sits inside the offline blocking view because without a connection the first load
    // could not finish. `feedKey` is tested along with `feed` since the three children need both.
    return (
        <PanelPage
            testID="WorkspaceCompanyCardsPage"
            title={translate('workspace.moreFeatures.companyCards.title')}
            icon={CompanyCard}
            shouldUseHeadlineHeader
            shouldShowBackButton={shouldUseNarrowLayout}
            shouldShowOfflineIndicatorInWideScreen
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(policy.id)}
            controls={!!feed && <View style={!isPageNarrow && styles.pr3}>{buttons}</View>}
        >
            {feed && feedKey ? (
                <>
                    <FeedRow policy={policy} feedKey={feedKey} feed={feed} />
                    <FeedProblems policy={policy} feedKey={feedKey} feed={feed} />
                    <FeedCards policy={policy} feedKey={feedKey} feed={feed} isLoading={isLoading} />
                </>
            ) : (
                <FullPageOfflineBlockingView>
                    <FullScreenLoadingIndicator />
                </FullPageOfflineBlockingView>
            )}
        </PanelPage>
    );
}

/**
 * The wrapper supplies `policy`, which the page uses from its first hooks on without a check.
 */
export const WorkspaceCompanyCardsPage = withWorkspace(CompanyCards, {feature: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED});

import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Table} from '@/components/kit/lists/Table';
import {useCurrencyForLedgerraCard} from '@/hooks/cards/useCurrencyForLedgerraCard';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {Korund} from '@/korund';
import {filterCardsByPersonalDetails, getFeedListKey, isCardActive, listCards} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {PanelPage} from '@/pages/frames/PanelPage';
import {TableButtons} from '@/pages/frames/TablePage';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {CardRowSkeleton} from './CardRowSkeleton';
import {EmptyCardView} from './EmptyCardView';
import {FundRow} from './FundRow';
import {useIssueCard} from './useIssueCard';
import {CardListTitles, type LedgerraCardRow, WorkspaceCardListRow} from './WorkspaceCardListRow';

const PICTURES = ['HandCard'] as const;
const COLUMNS = [{key: 'member', label: ''}];

type Translated = {formatPhoneNumber: (login: string) => string; localeCompare: (one: string, other: string) => number};

/** The active cards by the name of who holds them. */
function listRows(fundID: number, {formatPhoneNumber, localeCompare}: Translated): LedgerraCardRow[] {
    const cards = listCards(Korund.get(getFeedListKey(fundID, CONST.LEDGERRA_CARD.BANK))).filter(isCardActive);
    const rows = cards.map((card) => {
        const cardholder = getPersonalDetail(card.accountID ?? CONST.DEFAULT_NUMBER_ID);
        return {card, cardholder, holderName: formatPhoneNumber(getDisplayNameOrDefault(cardholder))};
    });
    return rows.sort((one, other) => localeCompare(one.holderName, other.holderName) || one.card.cardID - other.card.cardID);
}

type WorkspaceLedgerraCardListPageProps = {policy: Policy; fundID: number; isLoading: boolean};

/** The cards that a workspace has issued. */
export function WorkspaceLedgerraCardListPage({policy, fundID, isLoading}: WorkspaceLedgerraCardListPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const {shouldUseNarrowLayout, isPageNarrow, isLargeScreenWidth} = useResponsiveLayout();
    const {HandCard} = useMemoizedLazyIllustrations(PICTURES);
    const currency = useCurrencyForLedgerraCard({policyID: policy.id});
    const issueCard = useIssueCard(policy.id, fundID);
    const rows = useComputed(() => listRows(fundID, {formatPhoneNumber, localeCompare}), [fundID, formatPhoneNumber, localeCompare]);
    const hasCards = rows.length > 0;
    // What comes while the page is open has just been issued.
    const [newestAtFirst] = useState(() => Math.max(0, ...rows.map(({card}) => card.cardID)));

    const isBelowHeader = isPageNarrow && hasCards;
    const openSettings = () => Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_SETTINGS.getRoute(policy.id));
    const buttons = (
        <View style={[styles.flexRow, styles.gap2, isBelowHeader ? [styles.ph5, styles.pb3] : !isPageNarrow && styles.pr3]}>
            <TableButtons
                add={hasCards ? {text: translate('workspace.ledgerraCard.issueCard'), onPress: issueCard} : undefined}
                more={[{text: translate('common.settings'), icon: 'Gear', onSelect: openSettings}]}
            />
        </View>
    );
    return (
        <PanelPage
            testID="WorkspaceLedgerraCardListPage"
            title={translate('workspace.ledgerraCard.title')}
            icon={HandCard}
            shouldUseHeadlineHeader
            shouldShowBackButton={shouldUseNarrowLayout}
            shouldShowOfflineIndicatorInWideScreen
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(policy.id)}
            controls={!isBelowHeader && buttons}
        >
            {isBelowHeader && buttons}
            <FundRow policyID={policy.id} fundID={fundID} />
            {hasCards ? (
                <Table
                    data={rows}
                    columns={COLUMNS}
                    isItemInSearch={({card, cardholder}, text) => filterCardsByPersonalDetails(card, text, cardholder && {[cardholder.accountID]: cardholder})}
                    keyExtractor={({card}) => String(card.cardID)}
                    renderItem={(row) => (
                        <WorkspaceCardListRow
                            {...row}
                            policyID={policy.id}
                            fundID={fundID}
                            currency={currency}
                            isNarrow={!isLargeScreenWidth}
                            isNew={newestAtFirst > 0 && row.card.cardID > newestAtFirst}
                        />
                    )}
                >
                    {rows.length >= CONST.STANDARD_LIST_ITEM_LIMIT && (
                        <View style={[styles.ph5, styles.pb3]}>
                            <Table.SearchBar />
                        </View>
                    )}
                    {isLargeScreenWidth && <CardListTitles />}
                    <Table.Body />
                </Table>
            ) : isLoading ? (
                <CardRowSkeleton />
            ) : (
                <EmptyCardView onIssue={issueCard} />
            )}
        </PanelPage>
    );
}

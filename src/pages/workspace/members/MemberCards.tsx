import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useCompanyCardFeedIcons} from '@/hooks/cards/useCompanyCardIcons';
import {useCompanyCards} from '@/hooks/cards/useCompanyCards';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {
    getAllCardsForWorkspace,
    getCardFeedIcon,
    getCompanyCardFeedWithDomainID,
    getPlaidInstitutionIconUrl,
    lastFourNumbersFromCardName,
    maskCardNumber,
} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import type {Card} from '@/types';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Where a card of a workspace opens, once that page is there. */
function getRouteOfCard(policyID: string, {bank, cardID, fundID}: Card): string {
    if (bank === CONST.LEDGERRA_CARD.BANK) {
        return ROUTES.WORKSPACE_LEDGERRA_CARD_DETAILS.getRoute(policyID, cardID, Navigation.getActiveRoute());
    }
    const feed = getCompanyCardFeedWithDomainID(bank, fundID ?? '');
    return ROUTES.WORKSPACE_COMPANY_CARD_DETAILS.getRoute(policyID, feed, cardID, Navigation.getActiveRoute());
}

/** A card as its holder's page shows it. Only the app's own cards have a limit to show. */
export function describeCard({bank, cardName, lastFourPAN, nameValuePairs}: Card, customName: string | undefined) {
    const {cardTitle, unapprovedExpenseLimit} = typeof nameValuePairs === 'object' ? (nameValuePairs ?? {}) : {};
    const hasLimit = bank === CONST.LEDGERRA_CARD.BANK && unapprovedExpenseLimit !== undefined;
    return {
        title: cardTitle || customName || maskCardNumber(cardName, bank),
        description: lastFourPAN || lastFourNumbersFromCardName(cardName),
        badgeText: hasLimit ? convertToDisplayString(unapprovedExpenseLimit) : '',
    };
}

/** The cards that a member has from the workspace. */
export function MemberCards({policyID, accountID}: {policyID: string; accountID: number}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useThemeIllustrations();
    const feedIcons = useCompanyCardFeedIcons();
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    const {feeds} = useCompanyCards({policyID});
    const [customNames = {}] = useKorundWithSnapshot(KORUNDKEYS.NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES);
    const cards = useComputed(() => {
        const all = workspaceAccountID ? getAllCardsForWorkspace(workspaceAccountID, Korund.getAll(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST), feeds) : {};
        return Object.values(all).filter((card) => card.accountID === accountID);
    }, [workspaceAccountID, feeds, accountID]);
    if (cards.length === 0) {
        return null;
    }
    return (
        <>
            <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt5, styles.pb2]}>{translate('workspace.people.cards')}</Text>
            {cards.map((card) => {
                const isDeleted = card.pendingAction === DELETE;
                const route = isDeleted ? undefined : getRouteOfCard(policyID, card);
                return (
                    <OfflineWithFeedback key={card.cardID} pendingAction={card.pendingAction} errors={card.errors} errorRowStyles={styles.ph5}>
                        <MenuItem
                            {...describeCard(card, customNames[card.cardID])}
                            icon={getCardFeedIcon(card.bank, illustrations, feedIcons)}
                            plaidUrl={getPlaidInstitutionIconUrl(card.bank) || undefined}
                            iconWidth={StyleVariables.cardIconWidth}
                            iconHeight={StyleVariables.cardIconHeight}
                            displayInDefaultIconColor
                            disabled={isDeleted}
                            interactive={!!route}
                            shouldRemoveHoverBackground={isDeleted}
                            shouldShowRightIcon={!!route}
                            style={isDeleted && styles.offlineFeedbackDeleted}
                            onPress={route ? () => Navigation.navigate(route) : undefined}
                        />
                    </OfflineWithFeedback>
                );
            })}
        </>
    );
}

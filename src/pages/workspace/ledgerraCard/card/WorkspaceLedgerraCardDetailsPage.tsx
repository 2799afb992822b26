import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CardFeedIcon} from '@/components/cards/CardFeedIcon';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useCurrencyForLedgerraCard} from '@/hooks/cards/useCurrencyForLedgerraCard';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {clearCompanyCardErrors} from '@/libs/actions/Card/companyCards';
import {deactivateCard, openCardDetailsPage} from '@/libs/actions/Card/ledgerraCards';
import {isCardPendingActivate, isCardPendingIssue} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {buildCannedSearchQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Card} from '@/types';
import {listLimitTypes} from '../limitTypes';
import {type LedgerraCardPageProps, withLedgerraCard} from './withLedgerraCard';

const PICTURE = {width: 160, height: 104};

function getStateKey(card: Card) {
    if (isCardPendingIssue(card)) {
        return 'workspace.ledgerraCard.states.waitingForDetails';
    }
    if (isCardPendingActivate(card)) {
        return 'workspace.ledgerraCard.states.onItsWay';
    }
    const isOnHold = !!card.fraud && card.fraud !== CONST.LEDGERRA_CARD.FRAUD_TYPES.NONE;
    return isOnHold ? 'workspace.ledgerraCard.states.onHold' : 'workspace.ledgerraCard.states.active';
}

/** One card that the workspace has issued: who holds it, what it may spend, and the way to stop it. */
function LedgerraCardDetails({policy, fundID, card, routes, backTo}: LedgerraCardPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const hasFullAccess = useFullAccess();
    const currency = useCurrencyForLedgerraCard({policyID: policy.id});
    const {accountID, availableSpend, cardID, errors, lastFourPAN = '', nameValuePairs = {}} = card;
    const {cardTitle, isVirtual, limitType, pendingFields, unapprovedExpenseLimit} = nameValuePairs;
    const holder = useComputed(() => formatPhoneNumber(getDisplayNameOrDefault(getPersonalDetail(accountID))), [accountID, formatPhoneNumber]);
    const kind = translate(isVirtual ? 'workspace.card.issueNewCard.virtualCard' : 'workspace.card.issueNewCard.physicalCard');
    const goBack = () =>
        Navigation.goBack(backTo ?? (routes.details === ROUTES.LEDGERRA_CARD_DETAILS ? undefined : ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policy.id)));
    const getEditRoute = (page: 'limit' | 'limitType' | 'name') => routes[page].getRoute(policy.id, cardID, Navigation.getActiveRoute());

    useEffect(() => openCardDetailsPage(cardID), [cardID]);

    const deactivate = async () => {
        if (!hasFullAccess()) {
            return;
        }
        const {action} = await showConfirmModal({
            title: translate('workspace.card.deactivateCardModal.deactivateCard'),
            prompt: translate('workspace.card.deactivateCardModal.deactivateConfirmation'),
            confirmText: translate('workspace.card.deactivateCardModal.deactivate'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action === ModalActions.CONFIRM) {
            goBack();
            deactivateCard(fundID, card);
        }
    };
    return (
        <ConnectionLayout testID="WorkspaceLedgerraCardDetailsPage" title={cardTitle || translate('workspace.ledgerraCard.title')} onBackButtonPress={goBack}>
            <View style={[styles.alignItemsCenter, styles.pv5]}>
                <CardFeedIcon isLedgerraCardFeed iconProps={PICTURE} />
            </View>
            <ErrorMessageRow
                errors={errors}
                errorRowStyles={[styles.ph5, styles.pb3]}
                onDismiss={() => clearCompanyCardErrors(fundID, String(cardID), card.bank)}
            />
            <MenuItemWithTopDescription description={translate('workspace.card.issueNewCard.cardholder')} title={holder} interactive={false} />
            <MenuItemWithTopDescription
                description={translate('workspace.card.issueNewCard.cardType')}
                title={`${kind} • ${translate(getStateKey(card))}`}
                interactive={false}
            />
            {!!lastFourPAN && <MenuItemWithTopDescription description={translate('workspace.ledgerraCard.lastFour')} title={lastFourPAN} interactive={false} />}
            <MenuItemWithTopDescription
                description={translate('cardPage.availableSpend')}
                title={convertToDisplayString(availableSpend, currency)}
                interactive={false}
            />
            <SettingRow
                pendingAction={pendingFields?.unapprovedExpenseLimit}
                description={translate('workspace.card.issueNewCard.limit')}
                title={convertToDisplayString(unapprovedExpenseLimit, currency)}
                route={getEditRoute('limit')}
            />
            <SettingRow
                pendingAction={pendingFields?.limitType}
                description={translate('workspace.card.issueNewCard.limitType')}
                title={listLimitTypes(policy, translate).find(({value}) => value === limitType)?.text}
                route={getEditRoute('limitType')}
            />
            <SettingRow
                pendingAction={pendingFields?.cardTitle}
                description={translate('workspace.card.issueNewCard.cardName')}
                title={cardTitle}
                route={getEditRoute('name')}
            />
            <MenuItem
                icon="Receipt"
                title={translate('workspace.companyCards.card.expenses')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery({cardID: String(cardID)})}))}
            />
            <MenuItem icon="Trashcan" title={translate('workspace.card.deactivateCardModal.deactivateCard')} onPress={() => void deactivate()} />
        </ConnectionLayout>
    );
}

export const WorkspaceLedgerraCardDetailsPage = withLedgerraCard(LedgerraCardDetails);

import {CONST} from '@/CONST';
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLedgerraCardUkEuSupported} from '@/hooks/cards/useLedgerraCardUkEuSupported';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {updateGeneralSettings} from '@/libs/actions/Policy';
import {isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {listCardAccounts} from '../listCardAccounts';

const PICTURES = ['CreditCardsNew', 'HandCard', 'ReceiptUpload', 'Telescope'] as const;

/** The set-up of a bank account from its beginning. */
const NEW = 'new';

/** Cards that no bank account pays for yet. */
export function WorkspaceLedgerraCardPageEmptyState({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const hasFullAccess = useFullAccess();
    const isUkEuSupported = useLedgerraCardUkEuSupported(policy.id);
    const {CreditCardsNew, HandCard, ReceiptUpload, Telescope} = useMemoizedLazyIllustrations(PICTURES);
    const {id, name = '', outputCurrency} = policy;

    const chooseBankAccount = () => {
        const setUp = Korund.get(KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData;
        const isUnderWay = setUp?.policyID === id && isBankAccountPartiallySetup(setUp.state);
        if (!isUnderWay && listCardAccounts(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), policy, isUkEuSupported).length > 0) {
            Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_BANK_ACCOUNT.getRoute(id));
            return;
        }
        Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(id, NEW, ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(id)));
    };
    const begin = async () => {
        if (!hasFullAccess()) {
            return;
        }
        if (outputCurrency !== CONST.CURRENCY.USD && !isUkEuSupported) {
            const {action} = await showConfirmModal({
                title: translate('workspace.ledgerraCard.currencyTitle'),
                prompt: translate('workspace.bankAccount.updateCurrencyPrompt'),
                confirmText: translate('workspace.bankAccount.updateToUSD'),
                cancelText: translate('common.cancel'),
            });
            if (action !== ModalActions.CONFIRM) {
                return;
            }
            updateGeneralSettings(id, name, CONST.CURRENCY.USD);
        }
        chooseBankAccount();
    };
    return (
        <WorkspacePageWithSections testID="WorkspaceLedgerraCardPageEmptyState" policyID={id} icon={HandCard} title={translate('workspace.ledgerraCard.title')}>
            <FeatureList
                illustration={CreditCardsNew}
                title={translate('workspace.ledgerraCard.start')}
                subtitle={translate('workspace.ledgerraCard.startSubtitle')}
                menuItems={[
                    {icon: HandCard, translationKey: 'workspace.ledgerraCard.features.instant'},
                    {icon: Telescope, translationKey: 'workspace.ledgerraCard.features.control'},
                    {icon: ReceiptUpload, translationKey: 'workspace.ledgerraCard.features.receipts'},
                ]}
                ctaText={translate('workspace.ledgerraCard.issueCard')}
                onCtaPress={() => void begin()}
            />
        </WorkspacePageWithSections>
    );
}

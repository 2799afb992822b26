import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {getBankIcon} from '@/components/payments/formatPaymentMethods';
import {useLedgerraCardUkEuSupported} from '@/hooks/cards/useLedgerraCardUkEuSupported';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {clearIssueNewCardFlow, setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {configureLedgerraCardsForPolicy} from '@/libs/actions/Card/ledgerraCards';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations, StyleVariables} from '@/styles';
import type {LedgerraCardBankAccountMetadata, Maybe} from '@/types';
import {getAccountID, listCardAccounts} from '../listCardAccounts';

const {LOADING, ON_WAITLIST, VERIFIED} = CONST.LEDGERRA_CARD.VERIFICATION_STATE;
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];
const PICTURES = ['Puzzle'] as const;

/** How far the check of the account has come. Nothing before one is chosen, and when it has gone since. */
export function getVerificationState(setUp: Maybe<LedgerraCardBankAccountMetadata>, paymentBankAccountID: number | undefined) {
    if (setUp?.isOnWaitlist) {
        return ON_WAITLIST;
    }
    if (setUp?.isSuccess && paymentBankAccountID) {
        return VERIFIED;
    }
    return setUp?.isLoading ? LOADING : '';
}

function AccountList({policy}: Pick<WorkspacePageProps, 'policy'>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isUkEuSupported = useLedgerraCardUkEuSupported(policy.id);
    const settingsKey = memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, useWorkspaceAccountID(policy.id));
    const [settings] = useKorundWithSnapshot(settingsKey);
    const [bankAccounts] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('workspace.ledgerraCard.chooseBankAccountDescription')}</Text>
            <ErrorMessageRow errors={settings?.errors} errorRowStyles={[styles.ph5, styles.pb3]} onDismiss={() => Korund.merge(settingsKey, {errors: null})} />
            {listCardAccounts(bankAccounts, policy, isUkEuSupported).map((account) => {
                const {icon, iconSize, iconStyles} = getBankIcon({styles, bankName: account.accountData?.additionalData?.bankName});
                return (
                    <MenuItem
                        key={getAccountID(account)}
                        icon={icon}
                        iconWidth={iconSize}
                        iconHeight={iconSize}
                        iconStyles={iconStyles}
                        displayInDefaultIconColor
                        title={account.accountData?.addressName ?? ''}
                        description={`${translate('workspace.ledgerraCard.accountEndingIn')} ${getLastFourDigits(account.accountData?.accountNumber)}`}
                        shouldShowRightIcon
                        onPress={() => configureLedgerraCardsForPolicy(policy.id, getAccountID(account))}
                    />
                );
            })}
            <MenuItem
                icon="Plus"
                iconStyles={styles.menuItemIconBelowPictures}
                title={translate('workspace.ledgerraCard.addBankAccount')}
                onPress={() =>
                    Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policy.id, 'new', ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policy.id)))
                }
            />
        </ScrollView>
    );
}

/** Chooses the first account that pays for cards, and shows how its check goes on. */
function BankAccounts({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Puzzle} = useMemoizedLazyIllustrations(PICTURES);
    const accountID = useWorkspaceAccountID(policy.id);
    const [setUp] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.LEDGERRA_CARD_BANK_ACCOUNT_METADATA, accountID));
    const [settings] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, accountID));
    const state = getVerificationState(setUp, settings?.paymentBankAccountID);

    const issueFirstCard = () => {
        clearIssueNewCardFlow(policy.id);
        setIssueNewCardStepAndData({policyID: policy.id, isChangeAssigneeDisabled: false});
        Navigation.dismissModal({callback: () => Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW.getRoute(policy.id))});
    };
    const titles = {
        [LOADING]: translate('workspace.ledgerraCard.verifyingHeader'),
        [ON_WAITLIST]: translate('workspace.ledgerraCard.verifyingHeader'),
        [VERIFIED]: translate('workspace.ledgerraCard.bankAccountVerifiedHeader'),
        '': translate('workspace.ledgerraCard.chooseBankAccount'),
    };
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage
                testID="WorkspaceLedgerraCardBankAccounts"
                title={titles[state]}
                needsConnection
                backTo={ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policy.id)}
            >
                {state === '' && <AccountList policy={policy} />}
                {state === LOADING && (
                    <BlockingView
                        title={translate('workspace.ledgerraCard.verifyingBankAccount')}
                        subtitle={translate('workspace.ledgerraCard.verifyingBankAccountDescription')}
                        animation={LottieAnimations.ReviewingBankInfo}
                    />
                )}
                {state === ON_WAITLIST && (
                    <View style={styles.flex1}>
                        <BlockingView
                            title={translate('workspace.ledgerraCard.oneMoreStep')}
                            subtitle={translate('workspace.ledgerraCard.oneMoreStepDescription')}
                            icon={Puzzle}
                            iconWidth={StyleVariables.cardPreviewHeight}
                            iconHeight={StyleVariables.cardPreviewHeight}
                        />
                        <FixedFooter>
                            <Button
                                success
                                large
                                pressOnEnter
                                text={translate('workspace.ledgerraCard.goToDovetta')}
                                onPress={() => Navigation.navigate(ROUTES.DOVETTA)}
                            />
                        </FixedFooter>
                    </View>
                )}
                {state === VERIFIED && (
                    <View style={styles.flex1}>
                        <BlockingView
                            title={translate('workspace.ledgerraCard.bankAccountVerified')}
                            subtitle={translate('workspace.ledgerraCard.bankAccountVerifiedDescription')}
                            animation={LottieAnimations.Fireworks}
                        />
                        <FixedFooter>
                            <Button success large pressOnEnter text={translate('workspace.ledgerraCard.gotIt')} onPress={issueFirstCard} />
                        </FixedFooter>
                    </View>
                )}
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}

export const WorkspaceLedgerraCardBankAccounts = withWorkspace(BankAccounts, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});

/*
 * Shows how a set-up stands, with one screen each for begun, under review, connected and
 * unsupported currency. All four share the frame in Status, which scrolls and spaces its children.
 * The first three also carry ResetRow, which reads the stored record itself, so they needn't pass
 * on pending actions or errors. The page hands in what a main button does when that depends on the
 * flow; chat and currency settings are opened directly from here.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {Section, type SectionProps} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearReimbursementAccountDraft, requestResetBankAccount} from '@/libs/actions/BankAccounts';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';

/**
 * Taken from the props of Section, so the texts and the illustration keep the types that Section
 * expects.
 */
type StatusProps = Pick<SectionProps, 'title' | 'subtitle' | 'renderSubtitle' | 'illustration' | 'children'>;

function Status(props: StatusProps) {
    const styles = useThemeStyles();
    // The styles of the children come after the spread and therefore win, which keeps the same
    // gaps on each screen. The muted subtitle stands before it, as a default.
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
            <Section subtitleMuted {...props} childrenStyles={styles.gap3} />
        </ScrollView>
    );
}

/**
 * Starts the way to a reset, but doesn't carry it out: the calls that reset are made in
 * WorkspaceResetBankAccountModal, after a confirmation. The row is disabled offline and during any
 * pending action, so a second request can't be made from here meanwhile. The latest error in the
 * record appears below it, which is where a refused reset is explained.
 */
function ResetRow({text}: {text: string}) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    // Gives a function, not a flag. It is called at the press, and a false answer stops the
    // request.
    const hasOwnerAccess = useOwnerAccess();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    return (
        <View style={styles.mhn5}>
            <MenuItem
                icon="Trashcan"
                title={text}
                disabled={isOffline || !!record?.pendingAction}
                shouldShowLoadingSpinnerIcon={!!record?.pendingAction}
                onPress={() => hasOwnerAccess() && requestResetBankAccount()}
            />
            <FormHelpMessage message={getLatestErrorMessage(record)} style={styles.ph5} />
        </View>
    );
}

/** Somebody has begun, here or on another device. */
export function ContinueSetup({onContinue}: {onContinue: () => void}) {
    const {translate} = useLocalize();
    // Going on is the prominent choice. Starting over sits below it and has its own confirmation.
    return (
        <Status
            title={translate('workspace.bankAccount.almostDone')}
            subtitle={translate('workspace.bankAccount.youAreAlmostDone')}
            illustration={LottieAnimations.BankVault}
        >
            <Button success large text={translate('workspace.bankAccount.continueWithSetup')} onPress={onContinue} />
            <ResetRow text={translate('workspace.bankAccount.startOver')} />
        </Status>
    );
}

/** Everything has been sent, so there is nothing to go on with. */
export function AccountInReview() {
    const {translate} = useLocalize();
    // No button leads back into the steps. What remains is to ask in the chat or to start over.
    return (
        <Status
            title={translate('finishStep.reviewing')}
            subtitle={translate('finishStep.reviewingDescription')}
            illustration={LottieAnimations.ReviewingBankInfo}
        >
            <Button large text={translate('finishStep.chat')} onPress={() => navigateToDovettaChat(true)} />
            <ResetRow text={translate('workspace.bankAccount.startOver')} />
        </Status>
    );
}

/** The account is open, and the workspace pays from it. */
export function ConnectedBankAccount({onDone}: {onDone: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // The empty object lets the fields be read before there is a record; each is then undefined.
    const {accountNumber, addressName, bankName} = record?.achData ?? {};
    // Nobody needs what was typed on the device any more.
    useEffect(() => clearReimbursementAccountDraft(), []);
    // The title falls back from the bank's name to the address name and then to a general label.
    // Because this uses ||, an empty name is passed over as well. The row only informs, so it
    // isn't interactive, and the account number is cut to its last four digits.
    return (
        <Status
            title={translate('workspace.bankAccount.allSet')}
            subtitle={translate('workspace.bankAccount.accountDescriptionWithCards')}
            illustration={LottieAnimations.FastMoney}
        >
            <View style={styles.mhn5}>
                <MenuItem
                    icon="Bank"
                    title={bankName || addressName || translate('bankAccount.bankInfo')}
                    description={`${translate('bankAccount.accountEnding')} ${getLastFourDigits(accountNumber)}`}
                    interactive={false}
                />
            </View>
            <Button success large pressOnEnter text={translate('common.done')} onPress={onDone} />
            <ResetRow text={translate('workspace.bankAccount.disconnectBankAccount')} />
        </Status>
    );
}

/**
 * Offers a change of currency as the only way on, since no set-up can begin with the present one.
 * The page returns here before it looks at progress, so this also covers a set-up that was begun
 * in another currency.
 */
export function CurrencyNotSupported({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The subtitle is rendered by hand because its message holds HTML.
    return (
        <Status
            title={translate('workspace.bankAccount.workspaceCurrencyNotSupported')}
            renderSubtitle={() => <MessageText isHTML message={translate('workspace.bankAccount.yourWorkspace')} style={styles.textSupportingNormal} />}
            illustration={LottieAnimations.Coin}
        >
            <Button
                success
                large
                text={translate('workspace.bankAccount.updateWorkspaceCurrency')}
                onPress={() => Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW_CURRENCY.getRoute(policyID, true))}
            />
        </Status>
    );
}

/*
 * Shows the last step of connecting an account, chosen from the stored reimbursement account
 * alone. While its state is pending and attempts are left, the form for the amounts is rendered.
 * In all other cases, a missing record included, the user is offered a chat or the way back to the
 * requestor step. The back handler of the hook and the button in the header call the same
 * callback, so the parent decides where back leads.
 */
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {Section} from '@/components/kit/layout/Section';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {goToWithdrawalAccountSetupStep} from '@/libs/actions/BankAccounts';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {LottieAnimations} from '@/styles';
import type {Policy} from '@/types';
import {BankAccountValidationForm} from './BankAccountValidationForm';

const {STATE, STEP} = CONST.BANK_ACCOUNT;

/** For what the bank has to ask somebody in person. */
function FinishInChat() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
            <Section
                title={translate('workspace.bankAccount.letsFinishInChat')}
                subtitle={translate('connectBankAccountStep.finishInChatMessage')}
                subtitleMuted
                illustration={LottieAnimations.ReviewingBankInfo}
                childrenStyles={styles.gap3}
            >
                <Button success large text={translate('workspace.bankAccount.finishInChat')} onPress={() => navigateToDovettaChat(true)} />
                <Button large text={translate('workspace.bankAccount.updateDetails')} onPress={() => goToWithdrawalAccountSetupStep(STEP.REQUESTOR)} />
            </Section>
        </ScrollView>
    );
}

/** The last thing before the account can be used: whoever set it up has to have a look at it. */
export function ValidationStep({policy, onBackButtonPress}: {policy: Policy; onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    useHandleBackButton(() => {
        onBackButtonPress();
        return true;
    });
    // Without a record the comparison is undefined against PENDING and gives false. A pending
    // account whose attempts are used up gives false too, so nobody is left with a form that takes
    // no more answers.
    const isWaitingForAmounts = record?.achData?.state === STATE.PENDING && !record.maxAttemptsReached;
    // Gets the very flag that picks the branch below, so it changes just when the form and the
    // chat take each other's place.
    useSceneChange(isWaitingForAmounts);
    return (
        <InteractiveStepWrapper
            wrapperID="ValidationStep"
            headerTitle={translate('connectBankAccountStep.connectBankAccount')}
            handleBackButtonPress={onBackButtonPress}
            shouldEnableMaxHeight
        >
            {record && isWaitingForAmounts ? (
                <BankAccountValidationForm requiresTwoFactorAuth={!!account?.requiresTwoFactorAuth} reimbursementAccount={record} policy={policy} />
            ) : (
                <FinishInChat />
            )}
        </InteractiveStepWrapper>
    );
}

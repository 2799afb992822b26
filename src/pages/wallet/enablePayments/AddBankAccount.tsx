/*
 * Leads from an introduction through the choice of a bank account to its confirmation. These three
 * steps are local state and start over on each mount, while the ID of the selected account goes
 * into the form draft. The account itself passes from the picker's onSubmit into state and from
 * there to addPersonalBankAccount. Someone who already has a usable account can pass over all
 * this, because SetupMethod then asks for the wallet's next step directly.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ConfirmationStep} from '@/components/kit/forms/SubStepForms';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {AddPlaidBankAccount} from '@/components/payments/bankLinking';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {addPersonalBankAccount, clearPersonalBankAccount, updateAddPersonalBankAccountDraft} from '@/libs/actions/BankAccounts';
import {updateCurrentStep} from '@/libs/actions/Wallet';
import {hasLedgerraPaymentMethod} from '@/libs/model/PaymentUtils';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {PlaidBankAccount} from '@/types';
import {leaveWalletPage} from '../leaveWalletPage';
import {STAGE, StepFrame} from './StepFrame';

/** Says before the first question what all of them will be about. */
function SetupMethod({onNext}: {onNext: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [bankAccounts] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    // The first argument is left undefined, so the answer rests on the bank accounts alone.
    const hasAccount = hasLedgerraPaymentMethod(undefined, bankAccounts);
    // With an account at hand, the main button moves the wallet on to the personal details and a
    // second button opens the bank sign-in. Without one there is a single button, and it opens the
    // sign-in.
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {translate('walletPage.enablement.title')}
                </Text>
                <BulletList
                    header={translate('walletPage.enablement.whatYouNeed')}
                    items={[translate('walletPage.enablement.bank'), translate('walletPage.enablement.person'), translate('walletPage.enablement.papers')]}
                />
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                {hasAccount && <Button large text={translate('walletPage.enablement.otherAccount')} onPress={onNext} />}
                <Button
                    success
                    large
                    pressOnEnter
                    text={translate(hasAccount ? 'common.next' : 'walletPage.enablement.signIn')}
                    onPress={hasAccount ? () => updateCurrentStep(CONST.WALLET.STEP.ADDITIONAL_DETAILS) : onNext}
                />
            </FixedFooter>
        </>
    );
}

/** The account that fills the wallet, found by signing in to the bank. Once the server has it, the next page comes by itself. */
export function AddBankAccount() {
    const {translate} = useLocalize();
    // Carries the loading state and the errors of the request that the confirmation sends.
    const [flow] = useKorund(KORUNDKEYS.PERSONAL_BANK_ACCOUNT);
    const [draft] = useKorund(KORUNDKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT);
    const [step, setStep] = useState<'begin' | 'link' | 'confirm'>('begin');
    // The whole account is kept, because addPersonalBankAccount is given all of it and the draft
    // has no more than its ID.
    const [chosen, setChosen] = useState<PlaidBankAccount>();
    useSceneChange(step);
    // The arrow returns the function without calling it, so React takes it as the cleanup: nothing
    // is cleared on entering, and the record is cleared on leaving.
    useEffect(() => clearPersonalBankAccount, []);

    // Goes back one step at a time, from confirm to link to begin, and leaves the wallet page from
    // there. The header and the device's back button share this through StepFrame.
    const goBack = () => {
        if (step === 'begin') {
            leaveWalletPage();
        } else {
            setStep(step === 'confirm' ? 'link' : 'begin');
        }
    };
    const renderStep = () => {
        if (step === 'begin') {
            return <SetupMethod onNext={() => setStep('link')} />;
        }
        // The second condition covers a confirm step without an account. It also tells TypeScript
        // that chosen is defined below.
        if (step === 'link' || !chosen) {
            return (
                <AddPlaidBankAccount
                    title={translate('bankAccount.chooseAccount')}
                    submitButtonText={translate('common.next')}
                    selectedPlaidAccountID={draft?.plaidAccountID}
                    onSelect={(plaidAccountID) => updateAddPersonalBankAccountDraft({plaidAccountID})}
                    onSubmit={(account) => {
                        // React batches both updates, so the confirmation is first drawn with its
                        // account in place. Going back keeps the old choice until another submit
                        // replaces it.
                        setChosen(account);
                        setStep('confirm');
                    }}
                    onExit={() => setStep('begin')}
                />
            );
        }
        // The default of mask reads accountNumber, which must therefore come before it. It is used
        // when mask is undefined: '000123456789' gives '6789', and with no number either the
        // result is an empty string.
        const {accountNumber = '', addressName = '', bankName = '', mask = accountNumber.slice(-4)} = chosen;
        // Moving back from here can mean one thing only, so onMove ignores any index and returns
        // to the account list, where the account is picked again.
        return (
            <ConfirmationStep
                pageTitle={translate('personalInfoStep.isThisRight')}
                summaryItems={[
                    {description: translate('walletPage.enablement.bankName'), title: bankName},
                    {description: translate('walletPage.enablement.account'), title: `${addressName} ${CONST.DOT_SEPARATOR} ${mask}`, stepIndex: 0},
                ]}
                isLoading={!!flow?.isLoading}
                error={getLatestErrorMessage(flow)}
                forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                onNext={() => addPersonalBankAccount(chosen)}
                onMove={() => setStep('link')}
            />
        );
    };
    // The frame stays mounted around all three steps, which count as one stage in the header.
    return (
        <StepFrame testID="AddBankAccount" title={translate('bankAccount.addBankAccount')} stage={STAGE.BANK} onBack={goBack}>
            {renderStep()}
        </StepFrame>
    );
}

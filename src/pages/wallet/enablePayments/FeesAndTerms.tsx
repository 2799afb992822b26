/*
 * Shows the fees of the wallet, then asks for two consents and sends them. One flag in
 * FeesAndTerms decides which of the two steps is drawn. The ticks live inside WalletTermsStep, so
 * going back to the fees unmounts it and forgets them. Once both are given, acceptTerms is handed
 * to leaveAfter, which has been set up with showWallet as the way out.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearPersonalBankAccount} from '@/libs/actions/BankAccounts';
import {acceptWalletTerms, resetWalletAdditionalDetailsDraft, updateCurrentStep} from '@/libs/actions/Wallet';
import {Navigation} from '@/libs/Navigation';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {LongTermsForm, ShortTermsForm} from './fees';
import {STAGE, StepFrame} from './StepFrame';

const {BANCORP_WALLET_AGREEMENT_URL, WALLET_AGREEMENT_URL} = CONST.VETUS_PUBLIC_URLS;

/**
 * Reads the wallet because the short form needs its program. The button scrolls with the content,
 * so it stands below both forms.
 */
function FeesStep({onNext}: {onNext: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5]}>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                {translate('termsStep.reviewTheFees')}
            </Text>
            <ShortTermsForm userWallet={wallet} />
            <LongTermsForm />
            <Button success large pressOnEnter text={translate('common.next')} onPress={onNext} />
        </ScrollView>
    );
}

function HaveReadAndAgreeLabel() {
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('termsStep.haveReadAndAgree')} />;
}

/**
 * The checkbox draws this label without knowing about wallets, so the label reads the program
 * itself. Until a wallet is loaded, the comparison fails and the general agreement is linked.
 */
function AgreeToTheLabel() {
    const {translate} = useLocalize();
    const [wallet] = useKorund(KORUNDKEYS.USER_WALLET);
    const isBancorp = wallet?.walletProgramID === CONST.WALLET.BANCORP_WALLET_PROGRAM_ID;
    const walletAgreementUrl = isBancorp ? BANCORP_WALLET_AGREEMENT_URL : WALLET_AGREEMENT_URL;
    return <MessageText isHTML message={translate('termsStep.agreeToThe', {walletAgreementUrl})} />;
}

/**
 * The key is what goes into the list of given consents. The name is for screen readers, and
 * differs from the visible text of the second one, which needs a link filled in. Another entry
 * here is required at once, since completeness is measured by the length of this list.
 */
const CONSENTS = [
    {key: 'disclosures', LabelComponent: HaveReadAndAgreeLabel, name: 'termsStep.haveReadAndAgree'},
    {key: 'agreement', LabelComponent: AgreeToTheLabel, name: 'termsStep.agreementName'},
] as const;

function WalletTermsStep({onNext}: {onNext: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [agreed, setAgreed] = useState<readonly string[]>([]);
    // Stays true after the first press with a tick missing. The error then follows the ticks: it
    // goes when both are set and comes back if one is removed.
    const [hasTried, setHasTried] = useState(false);
    // Comparing lengths works because a key can't be in the list twice: each change first filters
    // it out and then adds it if ticked. Ticking 'disclosures' gives 1 of 2, ticking 'agreement'
    // gives 2 of 2, and unticking either leads back to 1.
    const isComplete = agreed.length === CONSENTS.length;
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {translate('termsStep.agreeTitle')}
                </Text>
                {CONSENTS.map(({key, LabelComponent, name}) => (
                    <CheckboxWithLabel
                        key={key}
                        LabelComponent={LabelComponent}
                        accessibilityLabel={translate(name)}
                        value={agreed.includes(key)}
                        onInputChange={(isChecked) => setAgreed((others) => [...others.filter((other) => other !== key), ...(isChecked ? [key] : [])])}
                    />
                ))}
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <FormAlertWithSubmitButton
                    buttonText={translate('termsStep.finish')}
                    message={hasTried && !isComplete ? translate('common.error.acceptTerms') : ''}
                    enabledWhenOffline
                    onSubmit={() => (isComplete ? onNext() : setHasTried(true))}
                />
            </FixedFooter>
        </>
    );
}

/** Waits for no answer: the wallet's page says that it is being looked at. */
function acceptTerms(): void {
    // This runs outside a component, so the record is read once with Korund.get and not through
    // the hook. Without a chat report, an empty string is sent.
    acceptWalletTerms({hasAcceptedTerms: true, reportID: Korund.get(KORUNDKEYS.WALLET_TERMS)?.chatReportID ?? ''});
    clearPersonalBankAccount();
    resetWalletAdditionalDetailsDraft();
}

/**
 * The side panel is closed first and the navigation is queued as a microtask, so it starts after
 * the current code has finished and not in the midst of closing.
 */
function showWallet(): void {
    Navigation.closeRHPFlow();
    Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.SETTINGS_WALLET));
}

/** What the wallet costs, and what is agreed to by using it. */
export function FeesAndTerms() {
    const {translate} = useLocalize();
    const leaveAfter = useLeaveAfter({onBackButtonPress: showWallet});
    // False on each mount, so the fees are shown before the consents every time the page is
    // entered.
    const [hasSeenFees, setHasSeenFees] = useState(false);
    useSceneChange(hasSeenFees);
    // From the consents, back is a local change. From the fees it has to change the wallet's step,
    // for which EnablePaymentsPage shows VerifyIdentity.
    const goBack = () => (hasSeenFees ? setHasSeenFees(false) : updateCurrentStep(CONST.WALLET.STEP.ONFIDO));
    return (
        <StepFrame testID="FeesAndTerms" title={translate('termsStep.headerTitleRefactor')} stage={STAGE.TERMS} onBack={goBack}>
            {hasSeenFees ? <WalletTermsStep onNext={() => leaveAfter(acceptTerms)} /> : <FeesStep onNext={() => setHasSeenFees(true)} />}
        </StepFrame>
    );
}

/*
 * Offers the ways to connect a bank account and starts the chosen one. A press by a validated user
 * goes straight into the matching flow. For anybody else the choice is stored, the verification
 * screen opens, and an effect picks the choice up again once the account is validated and this
 * screen has focus. The stored option is shared state, so it is reset after use. The workspace
 * currency decides which ways are listed and which of the two flows is opened.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openPlaidView, setReimbursementAccountOptionPressed, updateReimbursementAccountDraft} from '@/libs/actions/BankAccounts';
import type {NonUSDStep} from '@/libs/model/BankAccountUtils';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {canLinkBanks} from '@/platform/bankLinking';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import type {ValueOf} from '@/types';

const {MANUAL, NONE, PLAID} = CONST.BANK_ACCOUNT.SETUP_TYPE;

export type SetUpType = ValueOf<typeof CONST.BANK_ACCOUNT.SETUP_TYPE>;

/**
 * The two callbacks lead to separate flows: openUSDFlow takes the way that was chosen, while the
 * other one takes the step to open.
 */
type BankAccountSetupChoiceProps = {
    policyID: string;
    backTo?: string;
    isNonUSDWorkspace: boolean;
    openUSDFlow: (type: SetUpType) => void;
    setNonUSDBankAccountStep: (step: NonUSDStep) => void;
};

/** What was found out about another account must not slip into this one. */
function clearBankFields(): void {
    // Has to run before a new flow opens, because that flow shares this draft. The emptied fields
    // cover both ways of connecting, so details from a Plaid attempt do not turn up in a manual
    // one or the other way round.
    updateReimbursementAccountDraft({
        routingNumber: '',
        accountNumber: '',
        mask: '',
        bankName: '',
        plaidAccountID: '',
        plaidAccessToken: '',
        isSavings: undefined,
    });
}

/** The beginning of a set-up: what it will ask for, and the two ways to name the account. */
export function BankAccountSetupChoice({policyID, backTo, isNonUSDWorkspace, openUSDFlow, setNonUSDBankAccountStep}: BankAccountSetupChoiceProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isUnlocked = useUnlockedAccess();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [pressedOption] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT_OPTION_PRESSED);
    const isValidated = !!isUserValidatedSelector(account);
    const isFocused = useIsScreenFocused();
    // Depends on the platform, not on the account. The row stays visible but disabled, and its
    // description says that connecting online is unavailable.
    const isPlaidDisabled = !canLinkBanks();

    // Carries on with a choice made before validation. As an effect event it reads the latest
    // props without adding them to the effect's dependencies.
    const goOn = useEffectEvent(() => {
        // Checked before the plain manual case below. In the other order, a workspace in another
        // currency would end up in the flow for US dollars.
        if (pressedOption === MANUAL && isNonUSDWorkspace) {
            setNonUSDBankAccountStep(CONST.NON_USD_BANK_ACCOUNT.STEP.COUNTRY);
        } else if (pressedOption === PLAID) {
            openPlaidView();
            openUSDFlow(PLAID);
        } else if (pressedOption === MANUAL) {
            openUSDFlow(MANUAL);
        } else {
            // Nothing is waiting, so the reset below is skipped and no needless write is made to
            // the store.
            return;
        }
        // Uses up the choice. The write changes pressedOption and runs the effect again, but NONE
        // matches no case and it stops there. Without the reset, coming back to this screen would
        // start the flow again by itself.
        setReimbursementAccountOptionPressed(NONE);
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: what was pressed before the account was confirmed goes on by itself
    useEffect(() => {
        // Both conditions are needed: validation can finish while the verification screen is still
        // on top, and the flow should not open underneath it. Whichever of the two comes last
        // triggers the move.
        if (isValidated && isFocused) {
            goOn();
        }
    }, [isValidated, isFocused, pressedOption]);

    // In another currency the list has one row, the manual one. In US dollars Plaid comes first
    // and manual second. The const assertions keep each type a literal, which choose requires.
    const ways = [
        ...(isNonUSDWorkspace
            ? []
            : [
                  {
                      type: PLAID,
                      icon: 'Bank',
                      title: translate('bankAccount.signInToBank'),
                      description: translate(isPlaidDisabled ? 'bankAccount.connectOnlineUnavailable' : 'bankAccount.connectOnlineHint'),
                      disabled: isPlaidDisabled,
                  } as const,
              ]),
        {
            type: MANUAL,
            icon: 'Keyboard',
            title: translate('bankAccount.connectManually'),
            description: translate(isNonUSDWorkspace ? 'bankAccount.connectManuallyHintAbroad' : 'bankAccount.connectManuallyHint'),
            disabled: false,
        },
    ] as const;

    // What to have at hand depends on the currency alone, not on the way of connecting, so it can
    // be shown before a choice is made.
    const needed = isNonUSDWorkspace
        ? (['bankAccount.haveReadyAbroadCompany', 'bankAccount.haveReadyAbroadOwners', 'bankAccount.haveReadyAbroadDirector'] as const)
        : (['bankAccount.haveReadyPerson', 'bankAccount.haveReadyCompany', 'bankAccount.haveReadyOwners'] as const);

    // Handles a press on a row. A user who is not validated and presses manual gets MANUAL stored
    // and goes to verification, and goOn finishes the job later. A validated one goes on at once:
    // to the country step in another currency, otherwise into the US dollar flow with emptied bank
    // fields.
    const choose = (type: typeof MANUAL | typeof PLAID) => {
        // Asked at the time of the press and before anything is stored, so a locked account leaves
        // no waiting choice behind.
        if (!isUnlocked()) {
            return;
        }
        if (!isValidated) {
            setReimbursementAccountOptionPressed(type);
            // backTo travels along so that the way back is still known after verification.
            Navigation.navigate(ROUTES.BANK_ACCOUNT_VERIFY_ACCOUNT.getRoute(policyID, backTo));
        } else if (isNonUSDWorkspace) {
            setNonUSDBankAccountStep(CONST.NON_USD_BANK_ACCOUNT.STEP.COUNTRY);
        } else {
            clearBankFields();
            openUSDFlow(type);
        }
    };

    // The type is split off from the rest of a row because it serves as the key and as the
    // argument of choose, not as a prop of MenuItem. The spoken label joins title and description,
    // so a screen reader also announces why a row is unavailable.
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
            <Section
                title={translate('workspace.bankAccount.streamlinePayments')}
                subtitle={translate('workspace.bankAccount.connectBankAccountNote')}
                subtitleMuted
                illustration={LottieAnimations.BankVault}
            >
                <View style={styles.gap3}>
                    <BulletList header={translate('bankAccount.haveReady')} items={needed.map((thing) => translate(thing))} />
                    <Text style={styles.textSupporting}>{translate(isNonUSDWorkspace ? 'bankAccount.haveReadyAbroadTime' : 'bankAccount.haveReadyTime')}</Text>
                    <View style={styles.mhn5}>
                        {ways.map(({type, ...way}) => (
                            <MenuItem
                                key={type}
                                {...way}
                                accessibilityLabel={`${way.title}, ${way.description}`}
                                numberOfLinesDescription={0}
                                shouldShowRightIcon
                                onPress={() => choose(type)}
                            />
                        ))}
                    </View>
                </View>
            </Section>
        </ScrollView>
    );
}

/*
 * Lets somebody set up a workspace during onboarding, or skip it if they only track their own
 * spending. The confirmation page holds a form for name and currency; the currency is chosen on a
 * page of its own, and the two share the draft of the form. Submitting creates a workspace or
 * updates the one the user already has, records its IDs, clears the draft and moves on to the
 * invitations. Skipping finishes the onboarding right away.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {getWorkspaceErrors} from '@/components/workspace/confirmation';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {clearWorkspaceDetailsDraft, setOnboardingAdminsChatReportID, setOnboardingPolicyID, setWorkspaceCurrency} from '@/libs/actions/OnboardingFlow/answers';
import {finishOnboarding} from '@/libs/actions/OnboardingFlow/leave';
import {createWorkspace} from '@/libs/actions/Policy/createWorkspace';
import {updateGeneralSettings} from '@/libs/actions/Policy/profile';
import {generateDefaultWorkspaceName} from '@/libs/actions/Policy/workspaceName';
import {Navigation} from '@/libs/Navigation';
import {getCurrencyLabel} from '@/libs/text/CurrencyUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {ROUTES} from '@/ROUTES';
import {WorkspaceConfirmationFormInputIDs} from '@/types/form';
import {OnboardingButtons, OnboardingError, OnboardingPage} from './OnboardingPage';
import {findOwnWorkspace, type OnboardingStepProps, readOwnNames, readRememberedWorkspace} from './onwards';

const {PERSONAL_SPEND, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const FORM = KORUNDKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM;
/**
 * The link between the two pages: the currency page and the picker in the form both read the
 * chosen currency from here.
 */
const DRAFT = KORUNDKEYS.FORMS.ONBOARDING_WORKSPACE_DETAILS_FORM_DRAFT;
const PICTURES = ['TreasureChest'] as const;
const PICTURE_SIZE = 180;

/** Who tracks expenses of their own may want none. */
export function OnboardingWorkspace(props: OnboardingStepProps) {
    const [purpose] = useKorund(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED);
    // Only personal spending makes the workspace optional. Any other purpose, or none yet, goes
    // straight to the form.
    return purpose === PERSONAL_SPEND ? <OnboardingWorkspaceOptional {...props} /> : <OnboardingWorkspaceConfirmation {...props} />;
}

export function OnboardingWorkspaceOptional({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {TreasureChest} = useMemoizedLazyIllustrations(PICTURES);
    const finish = () => {
        // Read at the press, so the latest choice counts. Without one, nothing happens. It comes
        // last in the object and so wins over a field of the same name in the spreads.
        const engagementChoice = Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED);
        if (engagementChoice) {
            finishOnboarding({...readOwnNames(), ...readRememberedWorkspace(), engagementChoice});
        }
    };
    return (
        <OnboardingPage
            testID="OnboardingWorkspaceOptional"
            title={translate('onboarding.workspace.optionalTitle')}
            text={translate('onboarding.workspace.optionalText')}
        >
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                <ImageSVG src={TreasureChest} width={PICTURE_SIZE} height={PICTURE_SIZE} />
            </View>
            <OnboardingButtons
                skipText={translate('onboarding.workspace.notNow')}
                onSkip={finish}
                continueText={translate('onboarding.workspace.create')}
                onContinue={() => Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.getRoute(route.params?.backTo))}
            />
        </OnboardingPage>
    );
}

/**
 * The form passes in value, errorText and the two callbacks through InputWrapper, which is why the
 * page itself only gives a label.
 */
type OnboardingCurrencyPickerProps = {label: string; value?: string; errorText?: string; onInputChange?: (code: string) => void; onBlur?: () => void};

/** The currency in the form of the new workspace. It is chosen on a page of its own. */
function OnboardingCurrencyPicker({label, value = '', errorText = '', onInputChange, onBlur}: OnboardingCurrencyPickerProps) {
    const [draft] = useKorund(DRAFT);
    const isFocused = useIsScreenFocused();
    // Tells a return from the currency page apart from any other gain of focus, the first one
    // included.
    const isChoosing = useRef(false);
    const chosen = draft?.currency;

    // biome-ignore lint/correctness/useExhaustiveDependencies: the form hears of each choice once
    useEffect(() => {
        // An empty draft is not reported, so the default value of the form stays. Choosing the
        // same currency again does not change chosen, and the effect does not run.
        if (chosen) {
            onInputChange?.(chosen);
        }
    }, [chosen]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: back from the page of currencies
    useEffect(() => {
        // Tells the form that the field was left, once for each visit to the currency page. This
        // effect stands after the one above, so if focus and currency change in the same render,
        // the form has the new value before it hears of the blur.
        if (isFocused && isChoosing.current) {
            isChoosing.current = false;
            onBlur?.();
        }
    }, [isFocused]);

    // An empty value stays an empty title and is not looked up as a currency.
    return (
        <MenuItemWithTopDescription
            description={label}
            title={value && getCurrencyLabel(value)}
            errorText={errorText}
            brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
            shouldShowRightIcon
            onPress={() => {
                // Set before leaving. The active route goes along as the place to return to, so
                // the currency page comes back to this form.
                isChoosing.current = true;
                Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE_CURRENCY.getRoute(Navigation.getActiveRoute()));
            }}
        />
    );
}

/** Makes the workspace. Who comes back changes the one that there is. */
function keepWorkspace(name: string, currency: string): void {
    // Looked up at submit, so somebody who returns to this step and submits again does not get a
    // second workspace.
    const existing = findOwnWorkspace();
    if (existing) {
        // Nothing is sent when both are unchanged. If only the currency differs, say EUR instead
        // of USD, the name is sent along as it was.
        if (name !== existing.name || currency !== existing.outputCurrency) {
            updateGeneralSettings(existing.id, name, currency);
        }
        // Recorded even when nothing was changed. The chat ID is turned into text, or stays
        // undefined if the workspace has none.
        setOnboardingPolicyID(existing.id);
        setOnboardingAdminsChatReportID(existing.chatReportIDAdmins?.toString());
        return;
    }
    // The workspace is always created with TRACK_WORKSPACE, whatever purpose is stored, and
    // without the onboarding tasks.
    const {policyID, adminsChatReportID} = createWorkspace({
        makeMeAdmin: true,
        policyName: name,
        currency,
        engagementChoice: TRACK_WORKSPACE,
        shouldAddOnboardingTasks: false,
    });
    setOnboardingPolicyID(policyID);
    setOnboardingAdminsChatReportID(adminsChatReportID);
}

export function OnboardingWorkspaceConfirmation({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The fallback only applies when the user has no local currency.
    const {localCurrencyCode = CONST.CURRENCY.USD} = useCurrentUserPersonalDetails();
    // useState keeps the first result. Submitting creates or renames a workspace, and without this
    // the defaults would change under the open form.
    const [first] = useState(
        useComputed(() => {
            const existing = findOwnWorkspace();
            // A missing currency is left open here and filled in at the field. A workspace in EUR
            // gives EUR; without a workspace, a local GBP gives GBP; with neither it is USD.
            return {name: existing?.name ?? generateDefaultWorkspaceName(), currency: existing?.outputCurrency};
        }, []),
    );
    return (
        <OnboardingPage testID="OnboardingWorkspaceConfirmation" title={translate('onboarding.workspace.title')} text={translate('onboarding.workspace.text')}>
            <EditForm
                formID={FORM}
                validate={(values) => getWorkspaceErrors({name: values.name ?? '', currency: values.currency}, translate)}
                onSubmit={({name, currency}) => {
                    // Without a purpose, submitting does nothing and the page stays.
                    if (Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED)) {
                        // Trimmed before it is compared, so "Acme " does not count as a new name
                        // for "Acme".
                        keepWorkspace(name.trim(), currency);
                        // Cleared once the values have been handed over. On the next visit the
                        // form starts from the workspace instead of an old draft.
                        clearWorkspaceDetailsDraft();
                        Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE_INVITE.getRoute(route.params?.backTo));
                    }
                }}
                submitButtonText={translate('common.continue')}
                footerContent={<OnboardingError />}
                shouldRenderFooterAboveSubmit
            >
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={WorkspaceConfirmationFormInputIDs.NAME}
                    label={translate('confirmation.workspaceName')}
                    defaultValue={first.name}
                    shouldSaveDraft
                />
                <View style={[styles.mhn5, styles.mt4]}>
                    <InputWrapper
                        InputComponent={OnboardingCurrencyPicker}
                        inputID={WorkspaceConfirmationFormInputIDs.CURRENCY}
                        label={translate('confirmation.workspaceCurrency')}
                        defaultValue={first.currency ?? localCurrencyCode}
                        shouldSaveDraft
                    />
                </View>
            </EditForm>
        </OnboardingPage>
    );
}

export function OnboardingWorkspaceCurrency({route}: OnboardingStepProps) {
    const {translate} = useLocalize();
    const {localCurrencyCode = CONST.CURRENCY.USD} = useCurrentUserPersonalDetails();
    const [draft] = useKorund(DRAFT);
    // Serves the back button and a finished choice alike. Opened without backTo, the page returns
    // to the confirmation step.
    const goBack = () => Navigation.goBack(route.params?.backTo ?? ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION.getRoute());
    return (
        <OnboardingPage testID="OnboardingWorkspaceCurrency" title={translate('confirmation.workspaceCurrency')} onBackButtonPress={goBack}>
            <CurrencySelectionList
                initiallySelectedCurrencyCode={draft?.currency ?? localCurrencyCode}
                recentlyUsedCurrencies={[localCurrencyCode]}
                searchInputLabel={translate('common.search')}
                onSelect={({currencyCode}) => {
                    // The choice is stored before going back, so that the picker finds it in the
                    // draft when its page has the focus again.
                    setWorkspaceCurrency(currencyCode);
                    goBack();
                }}
            />
        </OnboardingPage>
    );
}

/*
 * Shows the selectable purposes as a menu in which a press both answers and moves on. `choose`
 * stores the purpose, then goes to a further step or finishes onboarding, depending on the purpose
 * and on whether a first name is known. While the screen is focused, a shared ref holds a handler
 * that turns a click outside into a request to choose. The page offers no way back, and its footer
 * holds just the error line where that request appears.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {setOnboardingPurposeSelected} from '@/libs/actions/OnboardingFlow/answers';
import {finishOnboarding} from '@/libs/actions/OnboardingFlow/leave';
import {Navigation} from '@/libs/Navigation';
import {OnboardingOuterClickRef} from '@/libs/ui/OnboardingOuterClickRef';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import type {OnboardingPurpose as Purpose} from '@/types';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';
import {type OnboardingStepProps, readOwnNames, readRememberedWorkspace} from './onwards';

const {ONBOARDING_CHOICES: CHOICE, SELECTABLE_ONBOARDING_CHOICES: SELECTABLE} = CONST;
type SelectablePurpose = (typeof SELECTABLE)[keyof typeof SELECTABLE];

/**
 * `satisfies` makes the compiler demand a picture for each selectable purpose, so adding one there
 * without a picture here fails to compile. `as const` keeps the names as literals.
 */
const PICTURE_OF = {
    [CHOICE.EMPLOYER]: 'ReceiptUpload',
    [CHOICE.MANAGE_TEAM]: 'Workflows',
    [CHOICE.TRACK_WORKSPACE]: 'FolderOpen',
    [CHOICE.PERSONAL_SPEND]: 'PiggyBank',
    [CHOICE.CHAT_SPLIT]: 'SplitBill',
    [CHOICE.LOOKING_AROUND]: 'Telescope',
} as const satisfies Record<SelectablePurpose, string>;
const PICTURES = Object.values(PICTURE_OF);

/** @param customChoices some sign-up pages lead to a few of them only */
export function getOnboardingChoices(customChoices: readonly Purpose[]): SelectablePurpose[] {
    // An empty list means no restriction, not that nothing is on offer. The order comes from the
    // selectable purposes and not from the custom list: with A, B, C selectable and C, A asked
    // for, the result is A, C. A custom choice that isn't selectable drops out.
    const choices = Object.values(SELECTABLE);
    return customChoices.length > 0 ? choices.filter((choice) => customChoices.includes(choice)) : choices;
}

const askForChoice = () => setOnboardingErrorMessage('onboarding.errorSelection');

function choose(purpose: Purpose, backTo?: string): void {
    // Stored before any navigation, because later steps read the purpose from Korund and not from
    // the route.
    setOnboardingPurposeSelected(purpose);
    // A click outside may have left the request to choose, and it is settled by now.
    setOnboardingErrorMessage(null);
    const names = readOwnNames();
    // Tested first, so a team goes to the question about its size whether or not a name is known.
    if (purpose === CHOICE.MANAGE_TEAM) {
        Navigation.navigate(ROUTES.ONBOARDING_EMPLOYEES.getRoute(backTo));
    } else if (purpose === CHOICE.TRACK_WORKSPACE || !names.firstName) {
        Navigation.navigate(ROUTES.ONBOARDING_PERSONAL_DETAILS.getRoute(backTo));
    } else if (purpose === CHOICE.PERSONAL_SPEND) {
        Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE.getRoute(backTo));
    } else {
        // The purpose stands last in the object, so neither spread can replace it.
        finishOnboarding({...names, ...readRememberedWorkspace(), engagementChoice: purpose});
    }
}

/** What somebody came for. One press goes on. */
export function OnboardingPurpose({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    // The default is a shared constant, which keeps the same identity on each render, unlike a new
    // literal.
    const [customChoices = CONST.EMPTY_ARRAY] = useKorund(KORUNDKEYS.ONBOARDING_CUSTOM_CHOICES);

    useEffect(() => {
        // The handler belongs to the focused screen. When another step covers this one, the effect
        // runs again, its cleanup empties the ref, and this return leaves it empty, so that a
        // click outside the next step does not ask for a purpose.
        if (!isFocused) {
            return;
        }
        OnboardingOuterClickRef.ref.current = {handleOuterClick: askForChoice};
        return () => {
            OnboardingOuterClickRef.ref.current = null;
        };
    }, [isFocused]);

    return (
        <OnboardingPage testID="OnboardingPurpose" title={translate('onboarding.purpose.title')} mayGoBack={false}>
            <ScrollView contentContainerStyle={styles.pb3}>
                {getOnboardingChoices(customChoices).map((choice) => (
                    <MenuItem
                        key={choice}
                        title={translate(`onboarding.purpose.${choice}`)}
                        numberOfLinesTitle={0}
                        icon={pictures[PICTURE_OF[choice]]}
                        displayInDefaultIconColor
                        iconWidth={StyleVariables.menuIconSize}
                        iconHeight={StyleVariables.menuIconSize}
                        shouldShowRightIcon
                        onPress={() => choose(choice, route.params?.backTo)}
                    />
                ))}
            </ScrollView>
            <OnboardingButtons />
        </OnboardingPage>
    );
}

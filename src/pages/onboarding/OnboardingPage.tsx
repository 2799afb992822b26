/*
 * Gives the onboarding steps their common frame: header, title, text, the content of the step, and
 * parts for its footer. One value, `hasWayBack`, governs both the button in the header and the
 * phone's own back button, so the two cannot disagree. The steps share one stored error key, which
 * a page clears when it mounts and `OnboardingError` shows wherever a step places it. Each page
 * also watches the stored onboarding state and dismisses the modal once the guided setup counts as
 * completed.
 */
import {NavigationContext, NavigationRouteContext} from '@react-navigation/core';
import {type ReactNode, useContext, useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {hasCompletedGuidedSetupFlowSelector} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {getTopmostReportID} from '@/libs/records/place';
import {getReport} from '@/libs/records/reports';

/**
 * One shared object, so the options keep their identity from render to render.
 */
const HAS_FINISHED = {selector: hasCompletedGuidedSetupFlowSelector};

/** Somebody finished on another device, or goes on as an account that was set up long ago. */
function useCloseWhenFinished(): void {
    const [hasFinished, {status}] = useKorundWithSnapshot(KORUNDKEYS.NVP_ONBOARDING, HAS_FINISHED);
    const [isLoadingApp] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const isFocused = useIsScreenFocused();
    // Waits until everything is certain. `isLoadingApp` has to be exactly false, so undefined
    // still counts as loading. The focus test matters because several steps can be mounted on top
    // of each other, and just the one in front should close the flow.
    const shouldClose = !!hasFinished && status !== 'loading' && isLoadingApp === false && isFocused;
    useEffect(() => {
        if (shouldClose && Navigation.isOnboardingFlow()) {
            const reportID = getTopmostReportID();
            if (reportID && !getReport(reportID)?.reportID) {
                // The chat beneath has gone with the account before. A page that names none finds another.
                Navigation.replaceReport(reportID, '');
            }
            // Comes after the replacement, so that the page uncovered here no longer names the
            // report that is gone.
            Navigation.dismissModal();
        }
    }, [shouldClose]);
}

/** Whether an earlier step lies beneath. */
function useHasStepBefore(): boolean {
    // Reads the contexts directly because they give undefined outside a navigator, where
    // `useNavigation` would throw. The page then simply has no step before it.
    const navigation = useContext(NavigationContext);
    const route = useContext(NavigationRouteContext);
    // Looks up the position of this route in its navigator: index 2 means that steps lie beneath,
    // index 0 that it is the first, and -1 that it was not found, so the last two give false. The
    // initializer runs once on mount, so later changes to the stack do not make the back button
    // appear or vanish.
    const [hasStepBefore] = useState(() => (navigation?.getState()?.routes.findIndex(({key}) => key === route?.key) ?? 0) > 0);
    return hasStepBefore;
}

type OnboardingPageProps = {
    testID: string;
    title: string;
    text?: string;
    /** False: there is no way back, whatever lies beneath. */
    mayGoBack?: boolean;
    /**
     * Takes the place of the plain step back, for the header's button and the phone's alike. It is
     * not called when there is no way back.
     */
    onBackButtonPress?: () => void;
    /** What the phone's own button does when there is no way back. */
    onBlockedBack?: () => void;
    children: ReactNode;
};

/** One of the first steps: what it asks, and beneath that what one answers with. */
export function OnboardingPage({
    testID,
    title,
    text,
    mayGoBack = true,
    onBackButtonPress = () => Navigation.goBack(),
    onBlockedBack,
    children,
}: OnboardingPageProps) {
    const styles = useThemeStyles();
    const hasStepBefore = useHasStepBefore();
    const hasWayBack = mayGoBack && hasStepBefore;
    useCloseWhenFinished();
    usePageTitle(title);
    // Removes an error that an earlier step left behind, since the key is shared by all of them.
    useEffect(() => setOnboardingErrorMessage(null), []);
    // Returns true in both cases, so a press that leads nowhere is still reported as handled.
    // `onBlockedBack` is the chance to explain why nothing moves.
    useHandleBackButton(() => {
        if (hasWayBack) {
            onBackButtonPress();
        } else {
            onBlockedBack?.();
        }
        return true;
    });

    return (
        <ScreenWrapper testID={`${testID}Page`} shouldEnableMaxHeight includeSafeAreaPaddingBottom>
            <HeaderWithBackButton shouldShowBackButton={hasWayBack} onBackButtonPress={onBackButtonPress} />
            <View style={[styles.ph5, styles.pb5, styles.gap2]}>
                <Text role={CONST.ROLE.HEADER} aria-level={1} style={styles.textHeadlineH1}>
                    {title}
                </Text>
                {!!text && <Text style={styles.textSupporting}>{text}</Text>}
            </View>
            {children}
        </ScreenWrapper>
    );
}

/** What stands in the way of going on. */
export function OnboardingError() {
    const styles = useThemeStyles();
    // The store holds a translation key, not a finished text, and it is passed on as it stands.
    const [errorKey] = useKorundWithSnapshot(KORUNDKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    return <FormHelpMessage message={errorKey} style={[styles.mt0, styles.mb3]} />;
}

/** Stands below the main button, where there is one. */
export function SkipButton({onPress, text, isAlone = false}: {onPress: () => void; text?: string; isAlone?: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The margin separates it from the button above. Alone it needs none, and React Native ignores
    // the false that is left as a style.
    return <Button large text={text ?? translate('onboarding.skip')} onPress={onPress} style={!isAlone && styles.mt3} />;
}

/**
 * Each button appears only if its handler is given. With neither, the footer still shows the error
 * line, which is enough for a step that is answered by pressing something in its content.
 */
type OnboardingButtonsProps = {continueText?: string; onContinue?: () => void; skipText?: string; onSkip?: () => void};

/** The end of each step that is no form. */
export function OnboardingButtons({continueText, onContinue, skipText, onSkip}: OnboardingButtonsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <FixedFooter style={styles.pt3}>
            <OnboardingError />
            {!!onContinue && <Button success large pressOnEnter text={continueText ?? translate('common.continue')} onPress={onContinue} />}
            {!!onSkip && <SkipButton text={skipText} onPress={onSkip} isAlone={!onContinue} />}
        </FixedFooter>
    );
}

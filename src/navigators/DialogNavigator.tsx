import {NavigationContext, useRoute} from '@react-navigation/core';
import {useContext, useEffect} from 'react';
import {View} from 'react-native';
import {NarrowPaneContext, useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useReturnFocus} from '@/hooks/navigation/useReturnFocus';
import {useDimWindow} from '@/hooks/navigation/windowDimming';
import {closeTop} from '@/libs/actions/Modal';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {Navigation} from '@/libs/Navigation';
import {MODAL_NAVIGATOR_SCREENS, SHARE_SCREENS, TEST_TOOLS_SCREENS} from '@/libs/Navigation/linkingConfig';
import {notifyModalClosed} from '@/libs/Navigation/modalClosedEvent';
import {OnboardingOuterClickRef} from '@/libs/ui/OnboardingOuterClickRef';
import {NAVIGATORS, NAVIGATORS_OF_MODALS} from '@/SCREENS';
import {getPage} from './pages';
import {createPlatformStackNavigator, type PlatformNavigator, useCardProgress} from './platformStack';
import {Overlay} from './rightPanel';
import {useCloseOnEscape} from './useCloseOnEscape';

const {[NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR]: _, ...dialogScreens} = MODAL_NAVIGATOR_SCREENS;

const SCREENS_BY_NAVIGATOR: Readonly<Record<string, object>> = {
    ...dialogScreens,
    [NAVIGATORS.SHARE_MODAL_NAVIGATOR]: SHARE_SCREENS,
    [NAVIGATORS.TEST_TOOLS_MODAL_NAVIGATOR]: TEST_TOOLS_SCREENS,
};

const DIALOGS: ReadonlyMap<string, {Stack: PlatformNavigator; screenNames: readonly string[]}> = new Map(
    Object.entries(SCREENS_BY_NAVIGATOR).map(([name, screens]) => [name, {Stack: createPlatformStackNavigator(), screenNames: Object.keys(screens)}]),
);

export const DIALOG_NAVIGATORS = Object.keys(SCREENS_BY_NAVIGATOR);

const closeTopModal = () => closeTop();

function closeDialog(): void {
    // Onboarding ends with its last step only
    if (Navigation.isOnboardingFlow()) {
        OnboardingOuterClickRef.handleOuterClick();
    } else {
        Navigation.dismissModal();
    }
}

/** The back button of the browser or of the phone leads through the steps of onboarding, but not out of it. */
function useNoWayBack(isOnboarding: boolean): void {
    const navigation = useContext(NavigationContext);
    useEffect(
        () =>
            navigation?.addListener('beforeRemove', (event) => {
                if (isOnboarding && event.data.action.type === 'GO_BACK') {
                    event.preventDefault();
                    setOnboardingErrorMessage('onboarding.purpose.errorBackButton');
                }
            }),
        [navigation, isOnboarding],
    );
}

/** The navigator of pages that show in the middle of a wide window, and over all of a narrow one. Its route tells which pages. */
export function DialogNavigator() {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const cardProgress = useCardProgress();
    const navigatorName = useRoute().name;
    const isOwnModal = NAVIGATORS_OF_MODALS.has(navigatorName);
    const isDemo = navigatorName === NAVIGATORS.TEST_DRIVE_DEMO_NAVIGATOR;
    useDimWindow(cardProgress, !isSmallScreenWidth && !isOwnModal && !isDemo);
    useCloseOnEscape(isOwnModal ? closeTopModal : closeDialog);
    useReturnFocus();
    useEffect(() => notifyModalClosed, []);
    useNoWayBack(navigatorName === NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR);
    const dialog = DIALOGS.get(navigatorName);
    if (!dialog) {
        return null;
    }
    const {Stack, screenNames} = dialog;
    const stack = (
        <Stack.Navigator>
            {screenNames.map((name) => (
                <Stack.Screen key={name} name={name} getComponent={() => getPage(name)} />
            ))}
        </Stack.Navigator>
    );
    if (isOwnModal) {
        return <View style={[styles.flex1, styles.opacity0]}>{stack}</View>;
    }
    if (isSmallScreenWidth || isDemo) {
        // It lies over the other pages in any window. The demo fills a wide one, and looks like it.
        return <NarrowPaneContext value={isSmallScreenWidth}>{stack}</NarrowPaneContext>;
    }
    return (
        <NarrowPaneContext value={true}>
            <Overlay progress={cardProgress} onPress={closeDialog} />
            <View style={[styles.modalCardContainer, styles.pointerEventsBoxNone]}>
                <View style={styles.modalCard}>{stack}</View>
            </View>
        </NarrowPaneContext>
    );
}

/*
 * Draws a side panel over whatever lies beneath it, with a stack of its own that has a single
 * screen. Whether the panel covers the window is asked once and then decides three things
 * together: whether there is an overlay beside it to press, how the container is sized, and what
 * the pages inside learn through PanelCoverContext.
 */
import {NavigationContext} from '@react-navigation/core';
import {useContext} from 'react';
import {View} from 'react-native';
import {NoDropZone} from '@/components/kit/files/NoDropZone';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {createPlatformStackNavigator, useCardProgress, useCoversWindow} from './platformStack';
import {ConsoleModalStackNavigator, Overlay, PanelCoverContext, useRHPScreenOptions} from './rightPanel';

/**
 * Made once for the module: a navigator made during rendering would be a new component type each
 * time, and its screens would lose their state.
 */
const Stack = createPlatformStackNavigator();

/** The right-hand panel of somebody who is not signed in. It holds the debug console. */
export function PublicRightModalNavigatorComponent() {
    const styles = useThemeStyles();
    const coversWindow = useCoversWindow();
    // Read from the context directly, so that a missing navigation object only makes a press on
    // the overlay do nothing.
    const navigation = useContext(NavigationContext);
    const screenOptions = useRHPScreenOptions();
    const cardProgress = useCardProgress();
    return (
        <NarrowPaneContext value={true}>
            <NoDropZone>
                {!coversWindow && <Overlay progress={cardProgress} onPress={() => navigation?.goBack()} />}
                <View style={[styles.RHPNavigatorContainer(coversWindow), styles.r0]}>
                    <PanelCoverContext value={coversWindow}>
                        <Stack.Navigator id={NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR} screenOptions={screenOptions}>
                            <Stack.Screen name={SCREENS.PUBLIC_CONSOLE_DEBUG} component={ConsoleModalStackNavigator} />
                        </Stack.Navigator>
                    </PanelCoverContext>
                </View>
            </NoDropZone>
        </NarrowPaneContext>
    );
}

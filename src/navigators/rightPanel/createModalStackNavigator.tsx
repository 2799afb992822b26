import {type ComponentType, useContext, useMemo, useState} from 'react';
import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createPlatformStackNavigator, type PlatformStackScreenOptions} from '../platformStack';
import {PanelCoverContext} from './PanelCoverContext';
import {useWideModalStackScreenOptions} from './useWideModalStackScreenOptions';

/** The pages of a stack in their order; the first one shows when none is named. */
export type ScreenTable = Readonly<Record<string, () => ComponentType>>;

/** Screens that are shown in a way of their own. */
const OPTION_OVERRIDES: Readonly<Record<string, PlatformStackScreenOptions>> = {};

/** Makes the stack of one area of the right-hand panel. */
export function createModalStackNavigator(screens: ScreenTable): ComponentType {
    const Stack = createPlatformStackNavigator();

    // biome-ignore lint/correctness/noComponentHookFactories: made once for each stack, when the module loads
    return function ModalStack() {
        const styles = useThemeStyles();
        const coversWindow = useContext(PanelCoverContext);
        const getOptions = useWideModalStackScreenOptions();
        const [pages] = useState(() => Object.entries(screens));

        const stack = useMemo(
            () => (
                <Stack.Navigator>
                    {pages.map(([name, getComponent]) => (
                        <Stack.Screen
                            key={name}
                            name={name}
                            getComponent={getComponent}
                            options={({route}) => ({...getOptions({route}), ...OPTION_OVERRIDES[route.name]})}
                        />
                    ))}
                </Stack.Navigator>
            ),
            [pages, getOptions],
        );
        return (
            <View style={[styles.modalStackNavigatorContainer, styles.modalStackNavigatorContainerWidth(coversWindow), !coversWindow && styles.panelEdge]}>
                {stack}
            </View>
        );
    };
}

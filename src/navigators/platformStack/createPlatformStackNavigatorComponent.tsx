import {type ParamListBase, type StackActionHelpers, StackRouter, useNavigationBuilder} from '@react-navigation/core';
import {type ComponentType, Fragment, type PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {PlatformStackView} from './PlatformStackView';
import type {
    NavigatorEffectProps,
    PlatformNavigatorProps,
    PlatformRouterFactory,
    PlatformRouterOptions,
    PlatformStackEventMap,
    PlatformStackScreenOptions,
    PlatformStackState,
} from './types';

type NavigatorParts = {
    createRouter?: PlatformRouterFactory;
    /** What every screen has unless the navigator or the screen itself says otherwise. */
    defaultScreenOptions?: PlatformStackScreenOptions;
    useCustomEffects?: (props: NavigatorEffectProps) => void;
    /** Chooses which routes are drawn. The navigator's own state stays whole. */
    useCustomState?: (props: {state: PlatformStackState}) => PlatformStackState;
    /** Drawn beside the screens. */
    ExtraContent?: ComponentType<{state: PlatformStackState}>;
    /** It stands before the screens, so the Tab key and screen readers come to it first. */
    isExtraContentFirst?: boolean;
    /** Drawn around the screens. */
    NavigationContentWrapper?: ComponentType<PropsWithChildren>;
};

const useNoEffects = () => {};
const useWholeState = ({state}: {state: PlatformStackState}) => state;

/** Makes the component of a stack navigator. All navigators of the app are made here and differ only in these parts. */
export function createPlatformStackNavigatorComponent(
    displayName: string,
    {
        createRouter = StackRouter,
        defaultScreenOptions,
        useCustomEffects = useNoEffects,
        useCustomState = useWholeState,
        ExtraContent,
        isExtraContentFirst = false,
        NavigationContentWrapper = Fragment,
    }: NavigatorParts = {},
) {
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each kind of navigator, when the module loads
    function PlatformNavigator({id, children, screenOptions, screenListeners, ...splitProps}: PlatformNavigatorProps) {
        const {state, descriptors, describe, navigation, render} = useNavigationBuilder<
            PlatformStackState,
            PlatformRouterOptions,
            StackActionHelpers<ParamListBase>,
            PlatformStackScreenOptions,
            PlatformStackEventMap
        >(createRouter, {
            ...splitProps,
            id,
            children,
            screenListeners,
            screenOptions: ({route}) => ({...defaultScreenOptions, ...(typeof screenOptions === 'function' ? screenOptions({route}) : screenOptions)}),
        });
        useCustomEffects({...splitProps, navigation, state});
        useSceneChange(state.routes[state.index]?.key);
        const shownState = useCustomState({state});

        const besideRoutes = shownState.routes.filter(({key}) => descriptors[key]?.options.besideStackStyle);
        const stackRoutes = shownState.routes.filter((route) => !besideRoutes.includes(route));
        const stackState = besideRoutes.length > 0 ? {...shownState, routes: stackRoutes, index: stackRoutes.length - 1} : shownState;

        const extraContent = ExtraContent && <ExtraContent state={state} />;
        return render(
            <>
                {isExtraContentFirst && extraContent}
                <NavigationContentWrapper>
                    {besideRoutes.map(({key}) => (
                        <View key={key} style={descriptors[key]?.options.besideStackStyle}>
                            {descriptors[key]?.render()}
                        </View>
                    ))}
                    {stackRoutes.length > 0 && (
                        <PlatformStackView state={stackState} allRoutes={state.routes} navigation={navigation} descriptors={descriptors} describe={describe} />
                    )}
                </NavigationContentWrapper>
                {!isExtraContentFirst && extraContent}
            </>,
        );
    }
    PlatformNavigator.displayName = displayName;
    return PlatformNavigator;
}

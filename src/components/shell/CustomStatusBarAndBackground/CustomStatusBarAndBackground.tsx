import {useEffect, useEffectEvent, useRef} from 'react';
import {StatusBar} from 'react-native';
import {interpolateColor, useAnimatedReaction, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useCustomStatusBar} from '@/hooks/look/useCustomStatusBar';
import {useTheme} from '@/hooks/look/useTheme';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isClosingNuvoAppSelector} from '@/libs/model/selectors';
import {navigationRef} from '@/libs/Navigation';
import {updateStatusBarAppearance} from '@/platform/statusBar';
import type {StatusBarStyle, ThemeColors} from '@/styles';

/** The page is on its way in by then. */
const BACKGROUND_ANIMATION_DELAY_MS = 300;

const READ_OPTIONS = {selector: isClosingNuvoAppSelector};

const applyBackground = (backgroundColor: string) => updateStatusBarAppearance({backgroundColor});

/** How the page on top wants the bar: by its own theme, its parameter, or else by the app's theme. */
function getBarLook(theme: ThemeColors): {statusBarStyle: StatusBarStyle; backgroundColor: string} {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    const pageTheme = route ? theme.PAGE_THEMES[route.name] : undefined;
    if (!pageTheme) {
        return {statusBarStyle: theme.statusBarStyle, backgroundColor: theme.appBG};
    }
    const params: unknown = route?.params;
    const ownBackground = typeof params === 'object' && params !== null && 'backgroundColor' in params ? params.backgroundColor : undefined;
    return {
        statusBarStyle: pageTheme.statusBarStyle,
        backgroundColor: typeof ownBackground === 'string' && ownBackground ? ownBackground : pageTheme.backgroundColor,
    };
}

type CustomStatusBarAndBackgroundProps = {
    /** True on a screen that paints the bar itself while it is shown. */
    isNested?: boolean;
};

/** Keeps the system's status bar in tune with the page on top. */
export function CustomStatusBarAndBackground({isNested = false}: CustomStatusBarAndBackgroundProps) {
    const {isRootStatusBarEnabled, setRootStatusBarEnabled} = useCustomStatusBar();
    const theme = useTheme();
    const [isClosingNuvoApp] = useKorundWithSnapshot(KORUNDKEYS.HYBRID_APP, READ_OPTIONS);
    const isDisabled = (!isNested && !isRootStatusBarEnabled) || !!isClosingNuvoApp;

    const appliedStyle = useRef<StatusBarStyle | undefined>(undefined);
    const previousBackground = useSharedValue(theme.splashBG);
    const currentBackground = useSharedValue(theme.splashBG);
    const progress = useSharedValue(0);

    useAnimatedReaction(
        () => progress.value,
        (value, previousValue) => {
            if (previousValue !== null && value > previousValue) {
                scheduleOnRN(applyBackground, interpolateColor(value, [0, 1], [previousBackground.value, currentBackground.value]));
            }
        },
    );

    useEffect(() => {
        if (!isNested) {
            return;
        }
        setRootStatusBarEnabled(false);
        return () => setRootStatusBarEnabled(true);
    }, [isNested, setRootStatusBarEnabled]);

    const updateStatusBarStyle = useEffectEvent((isForced: boolean) => {
        const {statusBarStyle, backgroundColor} = getBarLook(theme);
        const lastBackground = currentBackground.get();
        previousBackground.set(lastBackground);
        currentBackground.set(backgroundColor);

        if (isForced || statusBarStyle !== appliedStyle.current) {
            updateStatusBarAppearance({statusBarStyle});
            appliedStyle.current = statusBarStyle;
        }
        if (isForced || backgroundColor !== theme.appBG || lastBackground !== theme.appBG) {
            progress.set(0);
            progress.set(withDelay(BACKGROUND_ANIMATION_DELAY_MS, withTiming(1)));
        }
    });

    // Another screen may have painted the bar meanwhile, so the first update after a pause leaves nothing as it is.
    useEffect(() => {
        if (isDisabled) {
            return;
        }
        updateStatusBarStyle(true);
        return navigationRef.addListener('state', () => updateStatusBarStyle(false));
    }, [isDisabled]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: the theme is read inside, and a new one has to show at once
    useEffect(() => {
        if (!isDisabled) {
            updateStatusBarStyle(false);
        }
    }, [theme, isDisabled]);

    return isDisabled ? null : <StatusBar />;
}

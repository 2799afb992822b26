import {useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import {PanResponder, View} from 'react-native';
import {useSharedValue, withSpring} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type GrowlType, growlRef, setIsReady} from '@/libs/ui/Growl';
import {noteSceneChange} from '@/libs/ui/strayPresses';
import {themes} from '@/styles';
import {GrowlNotificationContainer} from './GrowlNotificationContainer';

/** Far enough above the screen that nothing of the toast is seen. */
const INACTIVE_POSITION_Y = -255;
const VISIBLE_POSITION_Y = 0;

/** The toast is above the screen by then. */
const LEAVING_MS = 600;

/** So far upwards a finger pushes the toast away. */
const SWIPE_DISTANCE = 12;

const ICONS = ['CheckCircle', 'Exclamation'] as const;

type Message = {bodyText: string; type: GrowlType};

/** The app's one toast. Raise a message with `Growl`. */
export function GrowlNotification() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const [message, setMessage] = useState<Message | null>(null);
    const translateY = useSharedValue(INACTIVE_POSITION_Y);
    const cancelHiding = useRef(() => {});

    const fling = useCallback(
        (target = INACTIVE_POSITION_Y) => {
            'worklet';

            translateY.set(withSpring(target, {overshootClamping: false}));
        },
        [translateY],
    );

    // Out of sight it must not be found by the Tab key or a screen reader either.
    const hide = useCallback(() => {
        cancelHiding.current();
        fling();
        cancelHiding.current = startTimer(() => setMessage(null), LEAVING_MS);
    }, [fling]);

    useImperativeHandle(
        growlRef,
        () => ({
            // A second message takes the place of the first, and has its full time.
            show: (bodyText, type, duration) => {
                cancelHiding.current();
                setMessage({bodyText, type});
                fling(VISIBLE_POSITION_Y);
                cancelHiding.current = startTimer(hide, duration);
            },
        }),
        [fling, hide],
    );

    useEffect(() => {
        setIsReady();
        return () => cancelHiding.current();
    }, []);

    const close = () => {
        noteSceneChange();
        hide();
    };

    const swipe = useMemo(
        () => PanResponder.create({onMoveShouldSetPanResponderCapture: (_event, {dy}) => dy < -SWIPE_DISTANCE, onPanResponderGrant: hide}),
        [hide],
    );

    // The toast is dark on a light app and light on a dark one.
    const {success, danger} = theme === themes.light ? themes.dark : themes.light;
    const colors: Readonly<Record<GrowlType, string>> = {
        [CONST.GROWL.SUCCESS]: success,
        [CONST.GROWL.ERROR]: danger,
        [CONST.GROWL.WARNING]: danger,
    };

    return (
        <GrowlNotificationContainer translateY={translateY}>
            <View role="status" style={styles.alignSelfCenter} {...swipe.panHandlers}>
                {!!message && (
                    <PressableWithoutFeedback accessibilityLabel={message.bodyText} onPress={close} style={styles.growlNotificationBox}>
                        <Icon src={message.type === CONST.GROWL.SUCCESS ? icons.CheckCircle : icons.Exclamation} fill={colors[message.type]} />
                        <Text style={styles.growlNotificationText}>{message.bodyText}</Text>
                    </PressableWithoutFeedback>
                )}
            </View>
        </GrowlNotificationContainer>
    );
}

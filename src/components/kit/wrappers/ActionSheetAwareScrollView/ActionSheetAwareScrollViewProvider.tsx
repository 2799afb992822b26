import {type ReactNode, useMemo} from 'react';
import {useSharedValue} from 'react-native-reanimated';
import {type ActionSheetAction, ActionSheetAwareScrollViewContext, type ActionSheetPayload} from '@/hooks/overlays/useActionSheetState';

type MachineState = {current: {state: string; payload?: ActionSheetPayload}};

const INITIAL_ACTION_SHEET_STATE: MachineState = {current: {state: 'idle'}};

/** Every action is taken in every state. */
function getNextState(before: MachineState, {type, payload}: ActionSheetAction): MachineState {
    'worklet';
    switch (type) {
        case 'MEASURE_POPOVER':
            return {current: {state: 'popover', payload}};
        case 'TRANSITION_POPOVER':
            return {current: {state: 'emojiPicker', payload: before.current.payload}};
        default:
            return INITIAL_ACTION_SHEET_STATE;
    }
}

/** Knows which sheet lies over the lower part of the screen, and how high it is. Both threads read and move it. */
export function ActionSheetAwareScrollViewProvider({children}: {children: ReactNode}) {
    const currentActionSheetState = useSharedValue(INITIAL_ACTION_SHEET_STATE);
    const value = useMemo(() => {
        const transition = (action: ActionSheetAction) => {
            'worklet';
            currentActionSheetState.set(getNextState(currentActionSheetState.get(), action));
        };
        return {
            currentActionSheetState,
            transitionActionSheetState: transition,
            transitionActionSheetStateWorklet: transition,
            resetStateMachine: () => currentActionSheetState.set(INITIAL_ACTION_SHEET_STATE),
        };
    }, [currentActionSheetState]);
    return <ActionSheetAwareScrollViewContext value={value}>{children}</ActionSheetAwareScrollViewContext>;
}

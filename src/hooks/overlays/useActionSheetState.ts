import {createContext, useContext} from 'react';
import type {SharedValue} from 'react-native-reanimated';
import type {MachineState} from '@/hooks/react/useWorkletStateMachine';

/** What sheets over the lower part of a chat tell its list. */
export const Actions = {
    CLOSE_KEYBOARD: 'CLOSE_KEYBOARD',
    TRANSITION_POPOVER: 'TRANSITION_POPOVER',
    MEASURE_POPOVER: 'MEASURE_POPOVER',
    CLOSE_POPOVER: 'CLOSE_POPOVER',
} as const;

export type Sheet = 'idle' | 'popover' | 'emojiPicker';
export type ActionSheetPayload = {popoverHeight?: number};
export type ActionSheetAction = {type: (typeof Actions)[keyof typeof Actions]; payload?: ActionSheetPayload};

export type ActionSheetState = {
    /** Readable on both threads. Absent where no chat list follows the sheets. */
    currentActionSheetState?: SharedValue<MachineState<Sheet, ActionSheetPayload>>;
    transitionActionSheetState: (action: ActionSheetAction) => void;
    transitionActionSheetStateWorklet: (action: ActionSheetAction) => void;
    resetStateMachine: () => void;
};

const NOBODY_FOLLOWS = () => {};

export const ActionSheetAwareScrollViewContext = createContext<ActionSheetState>({
    transitionActionSheetState: NOBODY_FOLLOWS,
    transitionActionSheetStateWorklet: NOBODY_FOLLOWS,
    resetStateMachine: NOBODY_FOLLOWS,
});

/** Which sheet lies over the chat, and how to report a change. */
export function useActionSheetState(): ActionSheetState {
    return useContext(ActionSheetAwareScrollViewContext);
}

/** Returns what tells the chat's list how high a popover has turned out. */
export function useReportPopoverHeight(): (height: number) => void {
    const {currentActionSheetState, transitionActionSheetState} = useActionSheetState();
    return (height) => {
        const popoverHeight = Math.floor(height);
        if (height !== 0 && currentActionSheetState?.get().current.payload?.popoverHeight !== popoverHeight) {
            transitionActionSheetState({type: Actions.MEASURE_POPOVER, payload: {popoverHeight}});
        }
    };
}

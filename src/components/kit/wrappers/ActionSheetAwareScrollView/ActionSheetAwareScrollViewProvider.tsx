/*
 * Holds one state machine for the sheet and hands its state and transitions to everything below
 * through a context. ActionSheetAwareView reads the popoverHeight in the state's payload to decide
 * how far to lift its content.
 */
import {type ReactNode, useMemo} from 'react';
import {type ActionSheetAction, ActionSheetAwareScrollViewContext, type ActionSheetPayload, type Sheet} from '@/hooks/overlays/useActionSheetState';
import {type MachineState, type Transitions, useWorkletStateMachine} from '@/hooks/react/useWorkletStateMachine';

/**
 * There is no payload at the start, which ActionSheetAwareView reads as a height of 0.
 */
const INITIAL_ACTION_SHEET_STATE: MachineState<Sheet, ActionSheetPayload> = {current: {state: 'idle'}};

/**
 * Measuring again keeps an open sheet in its state, so an emoji picker does not turn back into a
 * popover.
 */
const TRANSITIONS: Transitions<Sheet, ActionSheetAction['type']> = {
    idle: {MEASURE_POPOVER: 'popover', TRANSITION_POPOVER: 'emojiPicker'},
    popover: {MEASURE_POPOVER: 'popover', TRANSITION_POPOVER: 'emojiPicker', CLOSE_POPOVER: 'idle', CLOSE_KEYBOARD: 'idle'},
    emojiPicker: {MEASURE_POPOVER: 'emojiPicker', CLOSE_POPOVER: 'idle', CLOSE_KEYBOARD: 'idle'},
};

/** Knows which sheet lies over the lower part of the screen, and how high it is. Both threads read and move it. */
export function ActionSheetAwareScrollViewProvider({children}: {children: ReactNode}) {
    const {currentState, transition, reset} = useWorkletStateMachine(TRANSITIONS, INITIAL_ACTION_SHEET_STATE);
    // One function serves under both transition names. The memo keeps the context value the same
    // object between renders, so its readers are not drawn anew without need.
    const value = useMemo(
        () => ({
            currentActionSheetState: currentState,
            transitionActionSheetState: transition,
            transitionActionSheetStateWorklet: transition,
            resetStateMachine: reset,
        }),
        [currentState, transition, reset],
    );
    return <ActionSheetAwareScrollViewContext value={value}>{children}</ActionSheetAwareScrollViewContext>;
}

import {useMemo} from 'react';
import {useSharedValue} from 'react-native-reanimated';

export type MachineState<State, Payload> = {current: {state: State; payload?: Payload}};

/** Which action leads from which state to which. An action that a state doesn't list changes nothing there. */
export type Transitions<State extends string, Type extends string> = Readonly<Record<State, Partial<Record<Type, State>>>>;

/**
 * A state machine that the script thread and the UI thread both read and move. An action without a payload keeps the last one,
 * until the machine is back in its first state.
 */
export function useWorkletStateMachine<State extends string, Type extends string, Payload>(
    transitions: Transitions<State, Type>,
    initialState: MachineState<State, Payload>,
) {
    const currentState = useSharedValue(initialState);
    return useMemo(() => {
        const transition = ({type, payload}: {type: Type; payload?: Payload}) => {
            'worklet';
            const {current} = currentState.get();
            const state = transitions[current.state][type];
            if (state) {
                currentState.set(state === initialState.current.state ? initialState : {current: {state, payload: payload ?? current.payload}});
            }
        };
        return {currentState, transition, reset: () => currentState.set(initialState)};
    }, [currentState, transitions, initialState]);
}

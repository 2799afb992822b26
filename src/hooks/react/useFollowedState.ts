import {useState} from 'react';

/**
 * State for a choice that a button saves later. Until something is chosen here it is what the store has now, so whoever only presses "Save"
 * doesn't take back what somebody else has chosen since the page was opened.
 */
export function useFollowedState<Value>(stored: Value): [value: Value, setValue: (value: Value) => void] {
    const [own, setOwn] = useState<{value: Value}>();
    return [own ? own.value : stored, (value) => setOwn({value})];
}

import {useRef} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses';
import type {ListItem} from './types';

/**
 * Lets a choice count once. Most choices close their page, which can still be pressed while it slides away: a second one would go back twice.
 * Where several rows can be chosen, pressing one again unticks it, however soon.
 */
export function useSingleChoice<Item extends ListItem>(onSelectRow: (item: Item) => unknown, canSelectMultiple: boolean): (item: Item) => void {
    const {singleExecution} = useSingleExecution();
    const isScreenFocused = useIsScreenFocused();
    const lastChoice = useRef<{key: string; at: number}>(undefined);

    return (item) => {
        const last = lastChoice.current;
        const isRepeated = !canSelectMultiple && last?.key === item.keyForList;
        if (last && Date.now() - last.at < DOUBLE_PRESS_MS && (isRepeated || !isScreenFocused)) {
            return;
        }
        lastChoice.current = {key: item.keyForList, at: Date.now()};
        singleExecution(onSelectRow)(item);
    };
}

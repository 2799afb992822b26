import {useState} from 'react';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';

/** What the part of a row gets that a press opens. */
export type RowControl = ReturnType<ReturnType<typeof useControlGroupKeys>['getControlProps']>;

const stayThere = () => {};

/**
 * The rows of a list are one stop of the Tab key, and the arrow keys move among them. From there Tab goes on to what else the row has.
 *
 * @param keys of the rows that can be opened, in their order
 */
export function useRowKeys(keys: readonly string[]) {
    const [lastKey, setLastKey] = useState('');
    const tabStop = keys.includes(lastKey) ? lastKey : keys[0];
    const {getControlProps} = useControlGroupKeys({count: keys.length, onLeave: stayThere});
    return {
        tabStop,
        getRowControl: (key: string): RowControl => {
            const {onFocus, ...control} = getControlProps(keys.indexOf(key));
            const focus = () => {
                onFocus();
                setLastKey(key);
            };
            return {...control, onFocus: focus};
        },
    };
}

import {useEffect, useRef} from 'react';
import type {PressableInstance} from 'react-native';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';

export type FilterRow<Key extends string = string> = {key: Key; title: string; description: string};

type FilterRowsProps<Key extends string> = {
    rows: readonly FilterRow<Key>[];
    onPress: (key: Key) => void;
    /** The row whose editor has just closed. It gets the keyboard back. */
    returnKey?: string;
};

/** Rows that name something and tell what it is set to. */
export function FilterRows<Key extends string>({rows, onPress, returnKey}: FilterRowsProps<Key>) {
    const returnRow = useRef<PressableInstance>(null);
    useEffect(() => returnRow.current?.focus(), []);
    return rows.map(({key, title, description}) => (
        <MenuItemWithTopDescription
            key={key}
            ref={key === returnKey ? returnRow : undefined}
            title={title}
            description={description}
            numberOfLinesTitle={2}
            onPress={() => onPress(key)}
            shouldShowRightIcon
        />
    ));
}

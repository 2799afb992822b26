import {useState} from 'react';
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {TextInputOptions} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';

/** The rows that match what is typed, and the list's field for that. A short list has none. */
export function useListSearch<Row>(all: readonly Row[], getTexts: (row: Row) => string[]): {rows: readonly Row[]; textInputOptions?: TextInputOptions} {
    const {translate} = useLocalize();
    const [value, onChangeText] = useState('');
    if (all.length < CONST.STANDARD_LIST_ITEM_LIMIT && !value) {
        return {rows: all};
    }
    const rows = tokenizedSearch(all, value, getTexts);
    const headerMessage = rows.length > 0 ? '' : translate('common.noResultsFound');
    return {rows, textInputOptions: {label: translate('common.search'), value, onChangeText, headerMessage}};
}

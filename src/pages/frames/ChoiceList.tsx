import {type ReactNode, useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {PersonChoiceListItem, RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {createPersonFinder} from '@/libs/records/people';
import type {PendingAction} from '@/types';

export type Choice<Value> = {
    value: Value;
    label: string;
    /** What the choice means, or the number by which somebody may know it. It is searched too. */
    description?: string;
    /** A sign by which it is known, such as that of a bank. */
    picture?: ReactNode;
    /** Other names by which it is found, and which nobody sees. */
    otherNames?: readonly string[];
};

export type ChoiceListProps<Value> = {
    choices: ReadonlyArray<Choice<Value>>;
    value: string | undefined;
    /** The values are people's logins, so each has a face. */
    arePeople?: boolean;
    /** Below the last choice. */
    footer?: ReactNode;
    /** The server has not confirmed the chosen one yet. */
    pendingAction?: PendingAction;
    /** A double press counts once, and no press counts until a promise that this gives has settled. */
    onChoose: (value: Value) => unknown;
};

/** Explanations are worth reading to the end. */
const MOST_LINES = 8;

/** The values of one setting, with the present one marked and in sight. A long list has a field to search it. */
export function ChoiceList<Value extends string>({choices, value, arePeople = false, footer, pendingAction, onChoose}: ChoiceListProps<Value>) {
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    const accountIDs = useComputed(() => {
        const findPerson = arePeople ? createPersonFinder() : undefined;
        return findPerson && choices.map(({value: login}) => findPerson(login)?.accountID);
    }, [choices, arePeople]);
    const findRows = useMemo(() => {
        const rows = choices.map((choice, index) => ({
            value: choice.value,
            keyForList: choice.value,
            text: choice.label,
            alternateText: choice.description,
            leftElement: choice.picture,
            otherNames: choice.otherNames,
            accountID: accountIDs?.[index],
        }));
        return createTextSearch(rows, ({text, alternateText = '', otherNames = []}) => [text, alternateText, ...otherNames].join(' '));
    }, [choices, accountIDs]);
    // All rows but the marked one stay the same, so only that one is drawn again after a choice.
    const rows = useMemo(
        () => findRows(searchText).map((row) => (row.value === value ? {...row, isSelected: true, pendingAction} : row)),
        [findRows, searchText, value, pendingAction],
    );
    return (
        <SelectionList
            data={rows}
            ListItem={arePeople ? PersonChoiceListItem : RadioListItem}
            initiallyFocusedItemKey={value}
            listFooterContent={footer}
            isRowMultilineSupported
            alternateNumberOfSupportedLines={MOST_LINES}
            shouldSingleExecuteRowSelect
            onSelectRow={(row) => onChoose(row.value)}
            textInputOptions={
                choices.length >= CONST.STANDARD_LIST_ITEM_LIMIT || searchText
                    ? {
                          label: translate('common.search'),
                          value: searchText,
                          onChangeText: setSearchText,
                          headerMessage: rows.length === 0 ? translate('common.noResultsFound') : undefined,
                      }
                    : undefined
            }
        />
    );
}

import type {Choice} from '@/pages/frames/ChoiceList';
import type {AccountingEntry} from '@/types';

/** An account, vendor or item that was read from the accounting system. Many people know it by its number. */
export const toChoice = ({id, name, glCode, fullyQualifiedName}: AccountingEntry): Choice<string> => ({
    value: id,
    label: name,
    description: glCode || (fullyQualifiedName === name ? undefined : fullyQualifiedName),
});

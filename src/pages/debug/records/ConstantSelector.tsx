import type {ComponentProps} from 'react';
import {isRecord} from '@/common/isRecord';
import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {ConstantTable} from '../DebugUtils/checks';

/** Stands for no value, which a list of choices can't have as a key. */
const NONE = '(none)';

type ConstantSelectorProps = Omit<ComponentProps<typeof PushRowWithModal>, 'modalHeaderTitle' | 'optionsList'> & {label: string; options: ConstantTable};

/** A field whose value is one of a table's. */
export function ConstantSelector({label, options, value, onInputChange, ...props}: ConstantSelectorProps) {
    const {translate} = useLocalize();
    const values = Object.values(options).flatMap((one) => (isRecord(one) ? Object.values(one) : [one]));
    const optionsList = Object.fromEntries(values.map((one) => [String(one), String(one)]));
    return (
        <PushRowWithModal
            {...props}
            description={label}
            modalHeaderTitle={label}
            searchInputTitle={translate('common.search')}
            // A value that isn't among them is shown all the same: it is what is wrong with the record.
            optionsList={{[NONE]: translate('debug.none'), ...(value && {[value]: value}), ...optionsList}}
            value={value}
            onInputChange={(choice) => onInputChange?.(choice === NONE ? '' : choice)}
        />
    );
}

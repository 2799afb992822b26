/*
 * Offers a workspace's tax rates with the present one marked. The selected code is first resolved
 * to its rate, and the sections are then built from policy, transaction and search text for the
 * shared option picker.
 */
import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getTaxRatesSection, type TaxRateRow} from '@/libs/model/TaxOptionsListUtils';
import {transformedTaxRates} from '@/libs/model/TransactionUtils';
import type {Maybe, Policy, Transaction} from '@/types';
import {OptionPicker} from './OptionPicker';

type TaxPickerProps = {
    policy: Maybe<Policy>;
    /**
     * A key into the transformed rates, not a rate's name.
     */
    selectedTaxCode?: string;
    /** Decides which rate is called the default. */
    transaction?: Maybe<Transaction>;
    onSubmit: (row: TaxRateRow) => void;
    addBottomSafeAreaPadding?: boolean;
};

/** The tax rates of a workspace. */
export function TaxPicker({policy, selectedTaxCode = '', transaction, ...props}: TaxPickerProps) {
    const {localeCompare} = useLocalize();
    const [searchValue, setSearchValue] = useState('');
    const sections = useComputed(() => {
        // A code without a matching rate gives undefined, and the list then opens with nothing
        // selected.
        const selected = transformedTaxRates(policy, transaction)[selectedTaxCode];
        return getTaxRatesSection({policy, transaction, localeCompare, searchValue: searchValue.trim(), selectedOptions: selected ? [selected] : []});
    }, [policy, transaction, selectedTaxCode, searchValue, localeCompare]);
    // Disabled rates do not count towards the search field: of three rates with one disabled, 2
    // remain. Without a policy or its rates the count is 0.
    const optionCount = Object.values(policy?.taxRates?.taxes ?? {}).filter(({isDisabled}) => !isDisabled).length;

    return <OptionPicker {...props} sections={sections} optionCount={optionCount} searchValue={searchValue} onSearch={setSearchValue} />;
}

/*
 * Edits the amount conditions of one search filter: equal to, greater than and less than. The
 * screen shows either the three rows or, while one is open, a form with a single field, and
 * `useOpenRow` holds which of the two it is. A confirmed text goes through `readAmount` to a
 * number and through `buildAmountFields` to the fields to write, among them nulls for the
 * conditions that can't stand beside the new one. Row titles are built from the form on each
 * render, so they follow what it holds.
 */
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import type {SearchAmountFilterKey} from '@/libs/model/SearchQueryUtils';
import type {ValueOf} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {FILTER_NAMES} from '../form/table';
import {describeAmount} from '../form/titles';
import {useFilterForm} from '../form/useFilterForm';
import {readText} from '../form/values';
import {backToFilters} from '../navigation';
import {FilterRows} from '../parts/FilterRows';
import {FilterScreen} from '../parts/FilterScreen';
import {OneFieldForm} from '../parts/OneFieldForm';
import {TypedConditions} from '../parts/TypedConditions';
import {useOpenRow} from '../parts/useOpenRow';

const {EQUAL_TO, GREATER_THAN, LESS_THAN} = CONST.SEARCH.AMOUNT_MODIFIERS;

type AmountModifier = ValueOf<typeof CONST.SEARCH.AMOUNT_MODIFIERS>;

/** In hundredths; nothing for a lone sign. Refunds are below zero. */
const readAmount = (text: string): number | undefined => (/\d/.test(text) ? convertToBackendAmount(Number(text)) : undefined);

/** An exact amount and a range exclude each other. */
function buildAmountFields(key: string, modifier: AmountModifier, amount: number | undefined): SearchAdvancedFiltersForm {
    // An emptied field clears its own condition and leaves the other two alone. The test is
    // against undefined and not for a falsy value, because 0 is an amount to search for.
    if (amount === undefined) {
        return {[key + modifier]: null};
    }
    // Confirming 12.50 as greater than gives 1250, so the result holds "1250" under the key with
    // GREATER_THAN and null under the key with EQUAL_TO. LESS_THAN isn't named in it, which lets a
    // range have both ends.
    const excluded = modifier === EQUAL_TO ? [GREATER_THAN, LESS_THAN] : [EQUAL_TO];
    return {...Object.fromEntries(excluded.map((other) => [key + other, null])), [key + modifier]: String(amount)};
}

/** Each amount goes into the form when it is confirmed. */
export function SearchFiltersAmountBase({filterKey, testID}: {filterKey: SearchAmountFilterKey; testID: string}) {
    const {translate} = useLocalize();
    const form = useFilterForm();
    const {openKey, lastKey, openRow, closeRow} = useOpenRow<AmountModifier>();
    const rows = [EQUAL_TO, GREATER_THAN, LESS_THAN].map((key) => ({
        key,
        description: translate(`searchFilters.modifiers.${key}`),
        title: describeAmount(readText(form, filterKey + key)),
    }));
    // Undefined while no row is open, and that decides between the list and the form below, as
    // well as where the back button leads.
    const edited = rows.find(({key}) => key === openKey);

    return (
        <FilterScreen testID={testID}>
            <HeaderWithBackButton title={translate(FILTER_NAMES[filterKey])} onBackButtonPress={edited ? closeRow : backToFilters} />
            {edited ? (
                <OneFieldForm
                    field={filterKey + edited.key}
                    label={edited.description}
                    defaultValue={edited.title}
                    isAmount
                    findError={(text) => (text && readAmount(text) === undefined ? translate('common.error.invalidAmount') : undefined)}
                    onSubmit={(text) => {
                        // `findError` lets an empty text pass, and `readAmount` gives undefined
                        // for it, so confirming an empty field removes the condition.
                        updateAdvancedFilters(buildAmountFields(filterKey, edited.key, readAmount(text)));
                        closeRow();
                    }}
                />
            ) : (
                <>
                    <TypedConditions filterKey={filterKey} />
                    <ScrollView>
                        <FilterRows rows={rows} onPress={openRow} returnKey={lastKey} />
                    </ScrollView>
                    <FixedFooter>
                        <Button large success text={translate('common.done')} onPress={backToFilters} />
                    </FixedFooter>
                </>
            )}
        </FilterScreen>
    );
}

/*
 * Edits a filter whose value is a single text. `TextFilterBase` is the form alone: it checks the
 * length and leaves the writing to `onSubmit`, so it can sit in a page of its own or within
 * another. `SearchFiltersTextBase` is such a page and stores through `saveFilter`.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {FILTER_KEYS} from '@/libs/model/SearchQueryUtils';
import {isValidInputLength} from '@/libs/text/ValidationUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {FILTER_NAMES, type FilterKey} from '../form/table';
import {useFilterForm} from '../form/useFilterForm';
import {readText} from '../form/values';
import {saveFilter} from '../navigation';
import {FilterScreen} from '../parts/FilterScreen';
import {OneFieldForm} from '../parts/OneFieldForm';

type TextFilterBaseProps = {filterKey: string; title: string; characterLimit?: number; onSubmit: (fields: SearchAdvancedFiltersForm) => void};

/**
 * The default limit also applies when a caller passes undefined, as `SearchFiltersTextBase` does
 * if it was given none.
 */
export function TextFilterBase({filterKey, title, characterLimit = CONST.MERCHANT_NAME_MAX_BYTES, onSubmit}: TextFilterBaseProps) {
    const {translate} = useLocalize();
    const form = useFilterForm();
    const findError = (text: string) => {
        // As in an expense, where a merchant's limit counts bytes
        const length = filterKey === FILTER_KEYS.MERCHANT ? isValidInputLength(text, characterLimit).byteLength : text.length;
        // A text exactly at the limit passes. If ten characters take 12 bytes, a limit of 10
        // refuses them for a merchant and accepts them for another filter.
        return length > characterLimit ? translate('common.error.characterLimitExceedCounter', length, characterLimit) : undefined;
    };
    // An emptied field is submitted as an empty text, not as null.
    return (
        <OneFieldForm
            field={filterKey}
            label={title}
            defaultValue={readText(form, filterKey)}
            findError={findError}
            onSubmit={(text) => onSubmit({[filterKey]: text})}
        />
    );
}

export function SearchFiltersTextBase({filterKey, testID, characterLimit}: {filterKey: FilterKey; testID: string; characterLimit?: number}) {
    const {translate} = useLocalize();
    const title = translate(FILTER_NAMES[filterKey]);
    return (
        <FilterScreen testID={testID} filterKey={filterKey}>
            <TextFilterBase filterKey={filterKey} title={title} characterLimit={characterLimit} onSubmit={saveFilter} />
        </FilterScreen>
    );
}

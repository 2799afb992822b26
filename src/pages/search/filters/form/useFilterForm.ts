import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {SearchAdvancedFiltersForm} from '@/types/form';

const NO_FILTERS: SearchAdvancedFiltersForm = {};

/** The working copy that the list of filters and all their pages share. */
export function useFilterForm(): SearchAdvancedFiltersForm {
    const [form] = useKorund(KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM);
    return form ?? NO_FILTERS;
}

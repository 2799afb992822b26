/*
 * Filters a search by the report fields that `listReportFields` returns. The page shows a row for
 * each, and opening one replaces the list with an editor chosen by the field's type. An editor
 * writes its value to the form when it is confirmed and closes back to the list, whose titles are
 * read from the form. That leaves the list's apply button nothing to write, so it only goes back
 * to the filters.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import {FILTER_KEYS, getReportFieldFilterKey, isReportFieldKey} from '@/libs/model/SearchQueryUtils';
import type {PolicyReportField} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {getFilterTitle} from '../form/titles';
import {useFilterForm} from '../form/useFilterForm';
import {readList} from '../form/values';
import {listReportFields} from '../form/workspaceChoices';
import {backToFilters} from '../navigation';
import {ChoiceList} from '../parts/ChoiceList';
import {FilterRows} from '../parts/FilterRows';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';
import {useOpenRow} from '../parts/useOpenRow';
import {DateFilterBase} from './dates';
import {TextFilterBase} from './texts';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

type EditorProps = {field: PolicyReportField; close: () => void};

/**
 * Makes the submit handler that the editors share. It comes in two steps because `close` is known
 * when an editor renders and the fields only when the user confirms. Closing the row returns to
 * the list of fields and doesn't leave the page.
 */
const writeAnd = (close: () => void) => (fields: SearchAdvancedFiltersForm) => {
    updateAdvancedFilters(fields);
    close();
};

function ReportFieldDate({field, close}: EditorProps) {
    return <DateFilterBase title={field.name} dateKey={getReportFieldFilterKey(field.name)} back={close} onSubmit={writeAnd(close)} />;
}

function ReportFieldText({field, close}: EditorProps) {
    // The limit is passed because `TextFilterBase` would otherwise fall back to the one for
    // merchant names.
    return (
        <>
            <HeaderWithBackButton title={field.name} onBackButtonPress={close} />
            <TextFilterBase
                filterKey={getReportFieldFilterKey(field.name)}
                title={field.name}
                characterLimit={CONST.MAX_COMMENT_LENGTH}
                onSubmit={writeAnd(close)}
            />
        </>
    );
}

function ReportFieldList({field, close}: EditorProps) {
    const key = getReportFieldFilterKey(field.name);
    const stored = readList(useFilterForm(), key);
    // Stored values join the field's own, so a value that the field no longer offers still has a
    // row. With A and B offered, a stored B gives A, B and a stored C gives A, B, C. An empty
    // selection makes `value` null by its default, which clears the filter.
    return (
        <>
            <HeaderWithBackButton title={field.name} onBackButtonPress={close} />
            <ChoiceList
                choices={[...new Set([...(field.values ?? []), ...stored])].map((value) => ({text: value, value}))}
                initialValues={stored}
                isSingle
                onSave={([value = null]) => writeAnd(close)({[key]: value})}
            />
        </>
    );
}

/** Goes by the keys, so the filters of fields that no workspace has any more go too. */
const clearReportFields = (keys: readonly string[]) => Object.fromEntries(keys.filter(isReportFieldKey).map((key) => [key, null]));

export function SearchFiltersReportFieldPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const form = useFilterForm();
    const {openKey, lastKey, openRow, closeRow} = useOpenRow();
    const rows = useComputed(
        () =>
            listReportFields(localeCompare).map((field) => {
                // The name alone makes the key, under which the value is stored and by which the
                // open row is found again.
                const key = getReportFieldFilterKey(field.name);
                return {key, field, description: field.name, title: getFilterTitle(key, form, translate)};
            }),
        [localeCompare, form, translate],
    );
    // If the open field drops out of the list, nothing is found and the page shows the rows again.
    const field = rows.find(({key}) => key === openKey)?.field;
    // A type other than date or list gets the text editor. The three editors are declared outside
    // the page, so `Editor` is the same component on each render; declared inside, they would be
    // mounted anew and lose what was entered.
    const Editor = field?.type === DATE ? ReportFieldDate : field?.type === LIST ? ReportFieldList : ReportFieldText;

    // The filter key is given only while the list shows, since each editor brings its own header.
    // Reset in the list writes to the form at once and doesn't wait for apply.
    return (
        <FilterScreen testID="SearchFiltersReportFieldPage" filterKey={field ? undefined : FILTER_KEYS.REPORT_FIELD}>
            {field ? (
                <Editor field={field} close={closeRow} />
            ) : (
                <>
                    <ScrollView>
                        <FilterRows rows={rows} onPress={openRow} returnKey={lastKey} />
                        {rows.length === 0 && <Text style={[styles.textSupporting, styles.ph5]}>{translate('searchFilters.noReportFields')}</Text>}
                    </ScrollView>
                    <FixedFooter>
                        <SearchFilterPageFooterButtons
                            resetChanges={() => updateAdvancedFilters(clearReportFields(Object.keys(form)))}
                            applyChanges={backToFilters}
                        />
                    </FixedFooter>
                </>
            )}
        </FilterScreen>
    );
}

/*
 * Edits the date conditions kept under one key. `useDateEditor` holds the working values and the
 * modifier that is open, and the header, the body and the footer all act on that one editor. With
 * no modifier open the body lists the presets and the rows for on, after and before; with one open
 * it is a calendar. Applying in the calendar goes to the editor, and only applying in the list
 * turns the values into form fields and hands them to `onSubmit`.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {SingleSelectListItem} from '@/components/kit/lists/SelectionList';
import {CalendarPicker} from '@/components/kit/pickers/CalendarPicker';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isDateFilterKey, type SearchDateFilterKey} from '@/libs/model/SearchQueryUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {FILTER_NAMES} from '../form/table';
import {describeDate, isWholeDay} from '../form/titles';
import {useFilterForm} from '../form/useFilterForm';
import {backToFilters, saveFilter} from '../navigation';
import {FilterRows} from '../parts/FilterRows';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';
import {TypedConditions} from '../parts/TypedConditions';
import {buildDateFields, type DateEditor, useDateEditor} from './useDateEditor';

const {ON, AFTER, BEFORE} = CONST.SEARCH.DATE_MODIFIERS;

/** A role that only browsers know. */
const LIST_ROLE: object = {role: 'listbox'};

/** The presets and the three modifiers, or the calendar of one of them. */
export function DatePresetFilterBase({editor}: {editor: DateEditor}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Values are kept by modifier, and a preset takes the place of ON. A preset and an exact day
    // can therefore not be held at once.
    const values = editor.getDateValues();

    // Hooks must stay above this return, since React needs the same ones on every render. The
    // calendar gets a day only if it is a whole one, and undefined otherwise.
    if (editor.selectedModifier) {
        return <CalendarPicker value={isWholeDay(editor.day) ? editor.day : undefined} onSelected={editor.setDay} />;
    }
    // When ON holds a preset, that preset is marked in the list above and the ON row stays blank,
    // so the value isn't shown twice. When it holds a day, no preset is marked and the row
    // describes the day.
    const rows = [ON, AFTER, BEFORE].map((key) => ({
        key,
        description: translate(`searchFilters.modifiers.${key}`),
        title: key === ON && editor.presets.some((preset) => preset === values[ON]) ? '' : describeDate(values[key], translate),
    }));
    return (
        <>
            <View {...LIST_ROLE} aria-label={translate('searchFilters.period')} style={[styles.borderBottom, styles.pb2, styles.mb2]}>
                {editor.presets.map((preset) => (
                    <SingleSelectListItem
                        key={preset}
                        item={{keyForList: preset, text: describeDate(preset, translate), isSelected: values[ON] === preset}}
                        onSelectRow={() => editor.selectPreset(preset)}
                    />
                ))}
            </View>
            <FilterRows rows={rows} onPress={editor.selectModifier} returnKey={editor.lastModifier} />
        </>
    );
}

/**
 * `dateKey` is a plain string so that the key of a report field fits too. `TypedConditions` is
 * drawn only after `isDateFilterKey` has accepted the key.
 */
type DateFilterBaseProps = {title: string; dateKey: string; back: () => void; onSubmit: (fields: SearchAdvancedFiltersForm) => void};

export function DateFilterBase({title, dateKey, back, onSubmit}: DateFilterBaseProps) {
    const {translate} = useLocalize();
    const editor = useDateEditor(dateKey, useFilterForm());
    const modifier = editor.selectedModifier;
    // An open modifier changes what the buttons mean. Back leaves the calendar and not the page,
    // reset clears that modifier's value and not all of them, and apply sets the value in the
    // editor without calling `onSubmit`.
    return (
        <>
            <HeaderWithBackButton
                title={title}
                subtitle={modifier && translate(`searchFilters.modifiers.${modifier}`)}
                onBackButtonPress={modifier ? editor.leaveModifier : back}
            />
            {!modifier && isDateFilterKey(dateKey) && <TypedConditions filterKey={dateKey} />}
            <ScrollView>
                <DatePresetFilterBase editor={editor} />
            </ScrollView>
            <FixedFooter>
                <SearchFilterPageFooterButtons
                    resetChanges={modifier ? editor.clearDateValueOfSelectedDateModifier : editor.clearDateValues}
                    applyChanges={modifier ? editor.setDateValueOfSelectedDateModifier : () => onSubmit(buildDateFields(dateKey, editor.getDateValues()))}
                />
            </FixedFooter>
        </>
    );
}

/**
 * `FilterScreen` gets no filter key here, as `DateFilterBase` draws its own header, whose subtitle
 * and back button depend on the open modifier.
 */
export function SearchDatePresetFilterBasePage({dateKey}: {dateKey: SearchDateFilterKey}) {
    const {translate} = useLocalize();
    return (
        <FilterScreen testID="SearchDatePresetFilterBasePage">
            <DateFilterBase title={translate(FILTER_NAMES[dateKey])} dateKey={dateKey} back={backToFilters} onSubmit={saveFilter} />
        </FilterScreen>
    );
}

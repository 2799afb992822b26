/*
 * Draws the two kinds of header a selection list can have: the box that selects everything, and
 * the title above a section. Neither keeps state. The first reads the totals that
 * `flattenSections` has counted and hands a press back through `onSelectAll`, so the ticks change
 * when the caller passes new rows. The second draws from the section itself.
 */
import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FlattenedSections} from './flattenSections';
import type {ListItem, Section} from './types';

type SelectAllHeaderProps = {
    flattened: Pick<FlattenedSections<ListItem>, 'allSelected' | 'someSelected' | 'allOptions' | 'disabledOptionsIndexes'>;
    onSelectAll: () => void;
    /**
     * Takes the place of the pressable label. The box stays beside it and still calls
     * `onSelectAll`.
     */
    customListHeader?: ReactNode;
    shouldPreventDefaultFocusOnSelectRow?: boolean;
    style?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
};

/** Selects every row, or none. Titles of columns stand beside the box. */
export function SelectAllHeader({flattened, onSelectAll, customListHeader, shouldPreventDefaultFocusOnSelectRow, style, textStyle}: SelectAllHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {allSelected, someSelected, allOptions, disabledOptionsIndexes} = flattened;
    // With no row whose box can be ticked, both the box and the label are off. An empty list
    // counts as such too, since 0 equals 0. With three rows and the disabled indexes [0, 2], one
    // row is left and the header works.
    const isDisabled = disabledOptionsIndexes.length === allOptions.length;
    const label = translate('workspace.people.selectAll');
    return (
        <View style={[styles.selectionListStickyHeader, styles.flexRow, styles.alignItemsCenter, styles.ph5, styles.pb3, style]}>
            <Checkbox
                testID="selection-list-select-all-checkbox"
                accessibilityLabel={label}
                isChecked={allSelected}
                isIndeterminate={someSelected}
                onPress={onSelectAll}
                disabled={isDisabled}
            />
            {customListHeader || (
                <PressableWithFeedback
                    style={[styles.flex1, styles.pl3]}
                    role="button"
                    accessibilityLabel={label}
                    accessibilityState={{checked: allSelected}}
                    onPress={onSelectAll}
                    disabled={isDisabled}
                    dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                    onMouseDown={(event) => shouldPreventDefaultFocusOnSelectRow && event.preventDefault()}
                >
                    <Text style={[styles.textStrong, styles.userSelectNone, textStyle]}>{label}</Text>
                </PressableWithFeedback>
            )}
        </View>
    );
}

/**
 * A section's own header component goes first and gets the section alone, so `style` reaches the
 * plain title only.
 */
export function SectionHeader<Item extends ListItem>({section, style}: {section: Section<Item>; style?: StyleProp<ViewStyle>}) {
    const styles = useThemeStyles();
    const {CustomSectionHeader, title} = section;
    if (CustomSectionHeader) {
        return <CustomSectionHeader section={section} />;
    }
    return (
        // No heading: a list of choices may hold nothing but choices.
        <View style={[styles.optionsListSectionHeader, style]}>
            <Text style={styles.textLabelSupporting}>{title}</Text>
        </View>
    );
}

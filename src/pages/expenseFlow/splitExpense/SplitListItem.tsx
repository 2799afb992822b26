/*
 * Draws one part of a split as a bordered row: texts on the left, the field in the middle and an
 * arrow to the part's editor on the right. All that it shows comes from the item, which also
 * carries the mode and the change handler down to the field. It keeps no state, so a typed value
 * returns here as a new item.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import type {ListItemProps} from '@/components/kit/lists/SelectionList';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {LedgerraIcons} from '@/styles';
import {SplitListItemInput} from './splitInputs';
import type {SplitListItemType} from './types';

/** One part of an expense: what it is, its field, and the way to its editor. */
export function SplitListItem({item, onSelectRow}: ListItemProps<SplitListItemType>) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    // The place is counted from 1 and goes into the arrow's label, so that a screen reader can
    // tell the arrows of several rows apart.
    const {amount, currency, detailsText, headerText, merchant, place} = item;
    // Beside a percentage stands the amount that will be saved
    const shownAmount = item.mode === CONST.TAB.SPLIT.PERCENTAGE ? convertToDisplayString(amount, currency) : '';

    // In percentage mode the amount takes the merchant's line: 5000 in USD shows $50.00 and not
    // the hotel's name. In amount mode the field has the amount already, so the merchant stands
    // there, and without a merchant the line is left out. A locked row has no arrow, but the box
    // around it stays, which keeps its field in the same column as the others. Selection changes
    // the background and an error the border, so a row can show both at once.
    return (
        <View
            testID="SplitListItem"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap1,
                styles.mh5,
                styles.mb2,
                styles.pv3,
                styles.pl3,
                styles.pr1,
                styles.border,
                item.isSelected && styles.hoveredComponentBG,
                item.hasError && styles.borderColorDanger,
            ]}
        >
            <View style={[styles.flex1, styles.gap0Half, styles.mr2]}>
                <Text style={styles.textLabelSupporting} numberOfLines={1}>
                    {headerText}
                </Text>
                {!!(shownAmount || merchant) && (
                    <Text style={[styles.textStrong, !!shownAmount && styles.textTabular]} numberOfLines={1}>
                        {shownAmount || merchant}
                    </Text>
                )}
                {!!detailsText && (
                    <Text style={styles.textLabelSupporting} numberOfLines={1}>
                        {detailsText}
                    </Text>
                )}
            </View>
            <SplitListItemInput splitItem={item} />
            <View style={[styles.touchableButtonImage, styles.alignItemsCenter]}>
                {item.isEditable && (
                    <PressableWithFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('splitExpense.edit', {place})}
                        style={styles.touchableButtonImage}
                        onPress={() => onSelectRow(item)}
                    >
                        <Icon small src={LedgerraIcons.ArrowRight} fill={theme.icon} />
                    </PressableWithFeedback>
                )}
            </View>
        </View>
    );
}

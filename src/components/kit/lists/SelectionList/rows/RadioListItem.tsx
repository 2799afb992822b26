/*
 * Fills a `BaseListItem` with a title, an optional second line and a tick for the selected item.
 * The tick is drawn here, while `rightHandSideComponent` travels with the spread props and is
 * drawn by the frame after these children. The check rows use that to put their own mark in place
 * of the tick.
 */
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ListItem, ListItemProps} from '../types';
import {BaseListItem, RowTexts} from './BaseListItem';
import {ChosenMark} from './ChosenMark';

const ALTERNATE_LINES = 2;

/** One choice among several: a title, perhaps a second line, and a mark on the chosen one. */
export function RadioListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    const styles = useThemeStyles();
    const {item, showTooltip, titleStyles, titleContainerStyles, isMultilineSupported, isAlternateTextMultilineSupported, rightHandSideComponent} = props;
    // Without multiline support the count is 1, even if the caller gave a number. With it, a given
    // 3 stays 3 and a missing one becomes 2.
    const alternateLines = isAlternateTextMultilineSupported ? (props.alternateTextNumberOfLines ?? ALTERNATE_LINES) : 1;

    // A title with multiline support gets 0 lines, which React Native's text takes as no limit.
    // Markup wins over the plain second line, so the two are never drawn together.
    return (
        <BaseListItem {...props}>
            {item.leftElement}
            <RowTexts style={titleContainerStyles}>
                <TextWithTooltip
                    shouldShowTooltip={showTooltip}
                    text={item.text ?? ''}
                    numberOfLines={isMultilineSupported ? 0 : 1}
                    style={[styles.optionDisplayName, item.isSelected && styles.optionDisplayNameBold, titleStyles]}
                />
                {!!item.alternateHTML && (
                    <Text numberOfLines={alternateLines} style={styles.optionAlternateText}>
                        <RenderHTML html={item.alternateHTML} />
                    </Text>
                )}
                {!!item.alternateText && !item.alternateHTML && (
                    <TextWithTooltip
                        shouldShowTooltip={showTooltip}
                        text={item.alternateText}
                        numberOfLines={alternateLines}
                        style={styles.optionAlternateText}
                    />
                )}
            </RowTexts>
            {item.rightElement}
            {!!item.isSelected && !rightHandSideComponent && <ChosenMark />}
        </BaseListItem>
    );
}

/** A row to choose one of, in a list with sections. */
export function SectionedRadioListItem<Item extends ListItem>(props: ListItemProps<Item>) {
    return <RadioListItem {...props} />;
}

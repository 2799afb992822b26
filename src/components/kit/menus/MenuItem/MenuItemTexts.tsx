/*
 * Stacks the texts of a row in one column: description and title in either order, then the further
 * details. The description is built once and placed above or below the title. The title is the
 * caller's own component if there is one; otherwise `renderTitle` picks between a list of names,
 * text mixed with custom emoji and a plain string. Styles are put together before the layout, so
 * that the title looks the same on each of these ways.
 */
import {type StyleProp, type TextStyle, View} from 'react-native';
import {convertToLTR} from '@/common/convertToLTR';
import {DisplayNames} from '@/components/kit/avatars/DisplayNames';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextWithEmojiFragment} from '@/components/kit/basics/TextWithEmojiFragment';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {containsCustomEmoji, containsOnlyCustomEmoji} from '@/libs/text/EmojiUtils';
import {Parser} from '@/libs/text/Parser';
import type {MenuItemProps} from './types';

/**
 * Limited to what the texts need. Marks at the end of the row and presses are not dealt with here.
 */
type MenuItemTextsProps = Pick<
    MenuItemProps,
    | 'title'
    | 'titleComponent'
    | 'titleWithTooltips'
    | 'shouldParseTitle'
    | 'titleStyle'
    | 'numberOfLinesTitle'
    | 'shouldShowBasicTitle'
    | 'description'
    | 'descriptionTextStyle'
    | 'numberOfLinesDescription'
    | 'shouldShowDescriptionOnTop'
    | 'furtherDetails'
    | 'furtherDetailsIcon'
    | 'shouldBlockSelection'
    | 'forwardedFSClass'
>;

/** 0 means as many lines as the text needs. */
const toLineLimit = (lines: number) => lines || undefined;

/** The texts of a row: a title with a description below it or, for the value of a field, above it. */
export function MenuItemTexts({
    title = '',
    titleComponent,
    titleWithTooltips,
    shouldParseTitle = false,
    titleStyle,
    numberOfLinesTitle = 1,
    shouldShowBasicTitle = false,
    description = '',
    descriptionTextStyle,
    numberOfLinesDescription = 2,
    shouldShowDescriptionOnTop = false,
    furtherDetails = '',
    furtherDetailsIcon,
    shouldBlockSelection = false,
    forwardedFSClass,
}: MenuItemTextsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // False when the text may be marked; React Native skips false entries in a style array.
    const selection = shouldBlockSelection && styles.userSelectNone;

    // The name of an empty field is all that there is to read, so it takes the place and the size of the value.
    const isEmptyField = shouldShowDescriptionOnTop && !title && !titleComponent;
    // Later entries win, so the caller's style overrides the size chosen here. Example: with the
    // description "Merchant" on top and no title, it gets `textSupportingNormal` and stands alone;
    // once the title is "Cafe", it shrinks to `textLabelSupporting` above it.
    const descriptionStyle: StyleProp<TextStyle> = [isEmptyField ? styles.textSupportingNormal : styles.textLabelSupporting, descriptionTextStyle, selection];
    const descriptionText = !!description && (
        <Text style={descriptionStyle} numberOfLines={toLineLimit(numberOfLinesDescription)}>
            {description}
        </Text>
    );

    // `titleStyle` comes after the base look so that callers can change it, and `selection` comes
    // last so that they cannot undo the block on marking by accident.
    const titleLook: StyleProp<TextStyle> = [
        shouldShowBasicTitle ? styles.textLineHeightNormal : styles.popoverMenuText,
        styles.breakWord,
        titleStyle,
        selection,
    ];
    // Called just when `titleComponent` is null or undefined. An empty title gives null, so no
    // blank line is left in the column.
    const renderTitle = () => {
        if (!title) {
            return null;
        }
        // This way shows one line whatever `numberOfLinesTitle` says. The title is handed over
        // unparsed together with the flag, so it must not be converted beforehand.
        if (titleWithTooltips?.length) {
            return (
                <DisplayNames
                    fullTitle={title}
                    shouldParseFullTitle={shouldParseTitle}
                    textStyles={titleLook}
                    numberOfLines={1}
                    forwardedFSClass={forwardedFSClass}
                />
            );
        }
        // The emoji tests below read the title as it was given, while the text on screen is this
        // converted one. A title of nothing but custom emoji takes the plain way; only a mixture
        // needs the fragment that aligns them.
        const plainTitle = shouldParseTitle ? Parser.htmlToText(title) : title;
        return (
            <Text style={titleLook} numberOfLines={toLineLimit(numberOfLinesTitle)} fsClass={forwardedFSClass}>
                {containsCustomEmoji(title) && !containsOnlyCustomEmoji(title) ? (
                    <TextWithEmojiFragment message={convertToLTR(plainTitle)} style={titleLook} alignCustomEmoji />
                ) : (
                    convertToLTR(plainTitle)
                )}
            </Text>
        );
    };

    // Exactly one of the two places shows the description, since their conditions are opposites.
    // Further details come last in both cases, and their icon is not drawn without them.
    return (
        <View style={[styles.flex1, styles.justifyContentCenter, styles.gap0Half]}>
            {shouldShowDescriptionOnTop && descriptionText}
            {titleComponent ?? renderTitle()}
            {!shouldShowDescriptionOnTop && descriptionText}
            {!!furtherDetails && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                    {!!furtherDetailsIcon && <Icon src={furtherDetailsIcon} fill={theme.icon} small />}
                    <Text style={[styles.textLabelSupporting, styles.flexShrink1]} numberOfLines={2}>
                        {furtherDetails}
                    </Text>
                </View>
            )}
        </View>
    );
}

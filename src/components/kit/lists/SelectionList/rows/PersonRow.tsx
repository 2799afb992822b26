/*
 * Lays out a row from left to right: checkbox, left element, avatar, one or two lines of text,
 * right element, mark and caret, with the checkbox moved to the far end on request. `PersonRow`
 * works out which of these apply and hands the rest of its props to `BaseListItem`, which owns
 * pressing, focus and errors. `RowAvatars` gets the hover and focus state back from there, to
 * match its colours to the row. The components for people, members and invitations differ mainly
 * in the flags they pass in.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Str} from '@/common/Str';
import {AvatarGroup, ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {Icon} from '@/components/kit/basics/Icon';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getButtonState} from '@/libs/ui/getButtonState';
import {LedgerraIcons} from '@/styles';
import type {ListItem, ListItemProps} from '../types';
import {BaseListItem, RowTexts} from './BaseListItem';
import {ChosenMark} from './ChosenMark';

type PersonRowProps<Item extends ListItem> = ListItemProps<Item> & {
    /**
     * Required, since the item has more than one flag for it and the calling component picks the
     * one that counts.
     */
    shouldShowCaret: boolean;
    /** Between the row's own right element and the caret. */
    mark?: ReactNode;
    /** Avatars also for rows that have nothing but a name. */
    hasAvatarByName?: boolean;
};

/**
 * Draws the item's own icons if it has some, and otherwise lets `ReportActionAvatars` find the
 * pictures from ids.
 */
function RowAvatars<Item extends ListItem>({
    item,
    showTooltip,
    isFocused,
    isHovered,
}: {
    item: Item;
    showTooltip?: boolean;
    isFocused: boolean;
    isHovered: boolean;
}) {
    const theme = useTheme();
    // Focus wins over hover: a row that is both gets `activeComponentBG`. The same colour goes to
    // the fill and the border of the second avatar, so its edge blends into the row behind it.
    const background = isFocused ? theme.activeComponentBG : isHovered ? theme.hoverComponentBG : theme.sidebar;
    const secondaryAvatarContainerStyle = {backgroundColor: background, borderColor: background};

    if (item.icons && item.icons.length > 0) {
        return <AvatarGroup icons={item.icons} secondaryAvatarContainerStyle={secondaryAvatarContainerStyle} />;
    }
    // A report outranks the other ids. With a `reportID`, the account list is empty and the policy
    // is left undefined; without one, the account and the policy are both passed on. The name
    // serves as fallback, the second line standing in for a missing text.
    return (
        <ReportActionAvatars
            reportID={item.reportID || undefined}
            accountIDs={item.accountID && !item.reportID ? [item.accountID] : []}
            policyID={item.reportID ? undefined : item.policyID}
            fallbackDisplayName={item.text || item.alternateText || undefined}
            shouldShowTooltip={showTooltip}
            singleAvatarContainerStyle={[]}
            noRightMarginOnSubscriptContainer
            secondaryAvatarContainerStyle={secondaryAvatarContainerStyle}
        />
    );
}

/** The row of a person, a chat or a workspace. */
export function PersonRow<Item extends ListItem>({shouldShowCaret, mark, hasAvatarByName = false, ...props}: PersonRowProps<Item>) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {item, isFocused = false, isDisabled = false, showTooltip, canSelectMultiple, shouldUseDefaultRightHandSideCheckmark, forwardedFSClass} = props;
    const {onSelectRow, onCheckboxPress, isMultilineSupported, isAlternateTextMultilineSupported, alternateTextNumberOfLines = 2} = props;

    // An empty list of icons and an account id of 0 don't count as an identity.
    const hasIdentity = !!(item.reportID || item.accountID || item.policyID || item.icons?.length);
    // A row with nothing but a name gets an avatar just where the caller asks for it by
    // `hasAvatarByName`, and even then it needs a text or a second line.
    const hasAvatar = hasIdentity || (hasAvatarByName && !!(item.text || item.alternateText));

    // It would break in the middle of a word.
    const isAddress = !!item.text?.includes('@');

    // Built once and placed at one of two ends, with its margin on the side that faces the
    // content. Where the caller gives no `onCheckboxPress`, a press on the box selects the row
    // instead. It is disabled with the row, or by itself through `isDisabledCheckbox`.
    const checkbox = canSelectMultiple && (
        <View style={shouldUseDefaultRightHandSideCheckmark ? styles.ml3 : styles.mr3}>
            <Checkbox
                isPartOfRow
                accessibilityLabel={Str.removeSMSDomain(item.text ?? '')}
                isChecked={!!item.isSelected}
                isIndeterminate={!!item.isIndeterminate}
                disabled={isDisabled || !!item.isDisabledCheckbox}
                onPress={() => (onCheckboxPress ?? onSelectRow)(item)}
            />
        </View>
    );

    return (
        <BaseListItem
            {...props}
            shouldHighlightSelectedItem={props.shouldHighlightSelectedItem ?? !canSelectMultiple}
            wrapperStyle={[styles.optionRow, props.wrapperStyle]}
        >
            {(isHovered) => (
                <>
                    {!shouldUseDefaultRightHandSideCheckmark && checkbox}
                    {item.leftElement}
                    {hasAvatar && (
                        <View style={styles.mr3}>
                            <RowAvatars item={item} showTooltip={showTooltip} isFocused={isFocused && props.focusMark !== 'none'} isHovered={isHovered} />
                        </View>
                    )}
                    <RowTexts>
                        <TextWithTooltip
                            shouldShowTooltip={showTooltip}
                            text={Str.removeSMSDomain(item.text ?? '')}
                            numberOfLines={isMultilineSupported && !isAddress ? 2 : 1}
                            style={[
                                styles.optionDisplayName,
                                isFocused && styles.sidebarLinkActiveText,
                                item.isBold !== false && styles.sidebarLinkTextBold,
                                props.titleStyles,
                            ]}
                        />
                        {!!item.alternateText && item.alternateText !== item.text && (
                            <TextWithTooltip
                                shouldShowTooltip={showTooltip}
                                text={Str.removeSMSDomain(item.alternateText)}
                                numberOfLines={isAlternateTextMultilineSupported ? alternateTextNumberOfLines : 1}
                                style={[styles.textLabelSupporting, styles.lh16]}
                                forwardedFSClass={forwardedFSClass}
                            />
                        )}
                    </RowTexts>
                    {item.rightElement}
                    {mark ?? (!canSelectMultiple && props.rightHandSideComponent === undefined && !!item.isSelected && <ChosenMark />)}
                    {shouldShowCaret && (
                        <View style={[styles.ml2, isDisabled && styles.cursorDisabled]}>
                            <Icon
                                small
                                src={LedgerraIcons.ArrowRight}
                                fill={StyleUtils.getIconFillColor(getButtonState(isHovered, false, false, isDisabled, item.isInteractive !== false))}
                            />
                        </View>
                    )}
                    {shouldUseDefaultRightHandSideCheckmark && checkbox}
                </>
            )}
        </BaseListItem>
    );
}

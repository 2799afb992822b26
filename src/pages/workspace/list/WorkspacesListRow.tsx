/*
 * Draws one workspace with its avatar, name, owner, plan, status dot and menu. The layoutWidth
 * prop picks the form: wide rows give owner and plan columns of their own, narrow ones join them
 * in a line under the name. The row holds no workspace state; it gets its values and callbacks
 * from the list and looks up only the owner's details itself. The pressable part and the
 * three-dots menu sit side by side, so pressing the menu button is not a press on the row, while a
 * secondary interaction on the row opens that same menu through a ref.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import Animated from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Badge} from '@/components/kit/basics/Badge';
import {Text} from '@/components/kit/basics/Text';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu, type ThreeDotsMenuHandle} from '@/components/kit/menus/ThreeDotsMenu';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {Hoverable} from '@/components/kit/wrappers/Hoverable';
import {PressableWithSecondaryInteraction} from '@/components/kit/wrappers/Pressable';
import {BrickRoadIndicatorIcon} from '@/components/workspace/BrickRoadIndicatorIcon';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useAnimatedHighlightStyle} from '@/hooks/look/useAnimatedHighlightStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getAvatar, getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {joinByColon} from '@/libs/text/Localize';
import {describeDot} from '@/libs/ui/describeDot';
import {StyleVariables} from '@/styles';
import type {ValueOf} from '@/types';
import type {RowControl} from './useRowKeys';

type WorkspacesListRowProps = {
    title: string;
    /**
     * Used here only as the avatar's ID. Opening the workspace is left to onPress, which already
     * knows which one it is.
     */
    policyID: string;
    /**
     * When empty, both the three-dots button and the secondary interaction are left out.
     */
    menuItems: readonly PopoverMenuItem[];
    /** Address of its picture; without one it shows its letter. */
    workspaceIcon?: string;
    ownerAccountID?: number;
    workspaceType?: string;
    /**
     * Must agree with the column titles above the list. The list derives both from
     * isLargeScreenWidth.
     */
    layoutWidth: ValueOf<typeof CONST.LAYOUT_WIDTH>;
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
    /** The row is new, and lights up for a moment. */
    shouldAnimateInHighlight?: boolean;
    /**
     * Fades the pressable part and puts the requested badge beside the name. It doesn't block
     * presses by itself; disabled does that.
     */
    isJoinRequestPending?: boolean;
    isDefault?: boolean;
    /**
     * Strikes through the name, owner and plan. The row still takes presses unless disabled is set
     * too.
     */
    isDeleted?: boolean;
    /**
     * Stops presses, the menu button and the hover colour together.
     */
    disabled?: boolean;
    /**
     * Spread onto the pressable before the row's own props, so where both set the same prop, the
     * row's value wins.
     */
    control?: RowControl;
    onPress: () => void;
};

/** The name of a workspace or of its owner. */
export function WorkspacesListRowDisplayName({isDeleted, ownerName}: {isDeleted: boolean; ownerName: string}) {
    const styles = useThemeStyles();
    return <TextWithTooltip text={ownerName} style={[styles.labelStrong, isDeleted && styles.offlineFeedbackDeleted]} />;
}

/** A workspace in the list: a line of the table where there is room, a card otherwise. */
export function WorkspacesListRow({
    title,
    policyID,
    menuItems,
    workspaceIcon,
    ownerAccountID,
    workspaceType,
    layoutWidth,
    brickRoadIndicator,
    shouldAnimateInHighlight = false,
    isJoinRequestPending = false,
    isDefault = false,
    isDeleted = false,
    disabled = false,
    control,
    onPress,
}: WorkspacesListRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    // Filled only while ThreeDotsMenu is rendered, which is why the secondary interaction calls it
    // optionally.
    const menu = useRef<ThreeDotsMenuHandle>(null);
    // May have no result, for instance for an owner whose details aren't stored. The owner's
    // avatar is then left out of the wide layout.
    const owner = useComputed(() => getPersonalDetail(ownerAccountID), [ownerAccountID]);
    // Fades from the highlight colour to the row's normal background. The normal background is set
    // here as well, so this style is also what colours a row that isn't new.
    const highlightStyle = useAnimatedHighlightStyle({
        shouldHighlight: shouldAnimateInHighlight,
        highlightColor: theme.messageHighlightBG,
        backgroundColor: theme.highlightBG,
        borderRadius: StyleVariables.componentBorderRadiusMedium,
    });
    const isWide = layoutWidth === CONST.LAYOUT_WIDTH.WIDE;
    // Uses || and not ??, so an empty display name also falls through to the login.
    const ownerName = formatPhoneNumber(owner?.displayName || owner?.login || '');
    const plan = translate(getPlanTranslationKey(workspaceType));
    // At most one badge is shown, and a pending request goes before the default mark. The final
    // empty string keeps the type a string, which the label below filters out.
    const badge = (isJoinRequestPending && translate('workspace.workspaceList.requested')) || (isDefault && translate('common.default')) || '';
    // Gives the dot's meaning in words for the accessibility label, since colour alone tells a
    // screen reader nothing. Without an indicator it is false and gets filtered out.
    const dot = !!brickRoadIndicator && translate(describeDot(brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR));
    // On wide rows the column title stands apart from the cell, so the spoken text carries it too:
    // an owner Ann is read with the owner title and a colon before her name. Narrow rows give the
    // bare text, and an empty text stays empty so that no title is read without a value.
    const nameColumn = (column: 'workspaceOwner' | 'workspaceType', text: string) =>
        isWide && text ? joinByColon(translate(`workspace.common.${column}`), text) : text;
    // Applied to the owner and plan texts only; the name gets the same style inside
    // WorkspacesListRowDisplayName.
    const struckOut = isDeleted && styles.offlineFeedbackDeleted;

    // Shared by both layouts. The name may shrink, so a long one gives way to the badge and
    // doesn't push it out of the row.
    const name = (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <View style={styles.flexShrink1}>
                <WorkspacesListRowDisplayName isDeleted={isDeleted} ownerName={title} />
            </View>
            {!!badge && <Badge text={badge} badgeStyles={styles.activeComponentBG} />}
        </View>
    );
    // Hover covers the whole row, menu included, and its colour comes after the highlight style.
    // The label joins only the parts that have text, so a workspace without badge, owner or dot is
    // read as its title and plan. The avatar falls back to a default made from the title when the
    // icon is missing or empty. In the narrow form a minWidth of 0 follows workspaceRightColumn
    // and overrides its minimum, leaving more room for the name.
    return (
        <Hoverable>
            {(isHovered) => (
                <Animated.View
                    style={[styles.flexRow, styles.alignItemsCenter, styles.pr2, highlightStyle, isHovered && !disabled && styles.hoveredComponentBG]}
                >
                    <PressableWithSecondaryInteraction
                        {...control}
                        onSecondaryInteraction={menuItems.length > 0 ? () => menu.current?.open() : undefined}
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={[title, badge, nameColumn('workspaceOwner', ownerName), nameColumn('workspaceType', plan), dot]
                            .filter(Boolean)
                            .join(', ')}
                        disabled={disabled}
                        onPress={onPress}
                        focusStyle={styles.focusRingInset}
                        style={[
                            styles.flex1,
                            styles.flexRow,
                            styles.alignItemsCenter,
                            styles.gap3,
                            styles.p3,
                            isJoinRequestPending && styles.buttonOpacityDisabled,
                        ]}
                    >
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, isWide ? styles.flex2 : styles.flex1]}>
                            <Avatar
                                type={CONST.ICON_TYPE_WORKSPACE}
                                size={CONST.AVATAR_SIZE.DEFAULT}
                                source={workspaceIcon || getDefaultWorkspaceAvatar(title)}
                                name={title}
                                avatarID={policyID}
                            />
                            <View style={styles.flex1}>
                                {name}
                                {!isWide && (
                                    <Text numberOfLines={1} style={[styles.textLabelSupporting, struckOut]}>
                                        {[ownerName, plan].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `)}
                                    </Text>
                                )}
                            </View>
                        </View>
                        {isWide && (
                            <>
                                <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.workspaceOwnerSectionMinWidth]}>
                                    {!!owner && (
                                        <Avatar size={CONST.AVATAR_SIZE.SMALLER} source={getAvatar({avatarSource: owner.avatar, accountID: ownerAccountID})} />
                                    )}
                                    <Text numberOfLines={1} style={[styles.flexShrink1, styles.textLabelSupporting, struckOut]}>
                                        {ownerName}
                                    </Text>
                                </View>
                                <Text numberOfLines={1} style={[styles.flex1, styles.textLabelSupporting, struckOut]}>
                                    {plan}
                                </Text>
                            </>
                        )}
                    </PressableWithSecondaryInteraction>
                    <View style={[styles.workspaceRightColumn, !isWide && {minWidth: 0}, styles.gap2]}>
                        <BrickRoadIndicatorIcon brickRoadIndicator={brickRoadIndicator} />
                        {menuItems.length > 0 && (
                            <ThreeDotsMenu
                                ref={menu}
                                menuItems={menuItems}
                                disabled={disabled}
                                iconTooltip={translate('workspace.workspaceList.menu', {name: title})}
                            />
                        )}
                    </View>
                </Animated.View>
            )}
        </Hoverable>
    );
}

/*
 * Draws the inside of an inbox row from a ready option: avatars, then name and message, then small
 * icons for what needs notice. It holds no state and handles no press; the row around it supplies
 * the background, the active flag and the words for a screen reader. The view mode decides whether
 * name and message share a line or stand one above the other.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AvatarGroup} from '@/components/kit/avatars/ReportActionAvatars';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {LHNOptionData} from '@/libs/model/SidebarUtils';
import {LedgerraIcons, StyleVariables} from '@/styles';
import type {ValueOf} from '@/types';

export type OptionMode = ValueOf<typeof CONST.OPTION_MODE>;

/**
 * The list works out from this height which rows are in sight, so it has to match the height at
 * which a row is really drawn.
 */
export const getRowHeight = (mode: OptionMode) => (mode === CONST.OPTION_MODE.COMPACT ? StyleVariables.optionRowHeightCompact : StyleVariables.optionRowHeight);

/** On one line the message takes what the name leaves. A report keeps its day, and room for its amount. */
const COMPACT_NAME = {maxWidth: '80%'} as const;

/**
 * The words in states are put beside the name for screen readers only. The background has to be
 * the row's current colour, because the small avatar's border is painted with it to look cut out.
 */
type OptionRowContentProps = {option: LHNOptionData; states: string; viewMode: OptionMode; isActive: boolean; background: string};

/** What a row of the inbox shows. */
export function OptionRowContent({option, states, viewMode, isActive, background}: OptionRowContentProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Compact rows take the small avatars and line up name and message on their baseline, as the
    // two texts differ in style.
    const isCompact = viewMode === CONST.OPTION_MODE.COMPACT;
    const {brickRoadIndicator, status, isBold} = option;
    // There are only two colours: an indicator other than the error one gives the green dot, and
    // no indicator gives no dot.
    const isError = brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;

    // A fragment is returned, so the three parts are laid out side by side by the parent. The name
    // may shrink, which leaves room for the status emoji after it. The double negations matter: an
    // empty string left as a direct child of a View is an error in React Native. The box for the
    // icons exists only if at least one is shown, so its margin takes no width from the text of
    // other rows.
    return (
        <>
            <AvatarGroup
                icons={option.icons ?? []}
                isSubscript={!!option.shouldShowSubscript}
                size={isCompact ? CONST.AVATAR_SIZE.SMALL : CONST.AVATAR_SIZE.DEFAULT}
                subscriptAvatarBorderColor={background}
            />
            <View style={[styles.flex1, styles.ml3, isCompact && [styles.flexRow, styles.alignItemsBaseline]]}>
                <View style={[styles.flexRow, styles.alignItemsCenter, isCompact && COMPACT_NAME]}>
                    <Text
                        testID="OptionRowLHN-name"
                        numberOfLines={1}
                        style={[styles.optionDisplayName, styles.flexShrink1, styles.userSelectNone, isBold && styles.sidebarLinkTextBold]}
                    >
                        {option.text}
                    </Text>
                    {!!status?.emojiCode && (
                        <Tooltip text={status.text}>
                            <Text style={[styles.optionDisplayName, styles.ml1]}>{status.emojiCode}</Text>
                        </Tooltip>
                    )}
                    {!!states && <Text style={styles.forScreenReaderOnly}>{states}</Text>}
                </View>
                <Text
                    numberOfLines={1}
                    fsClass={CONST.FULLSTORY.CLASS.MASK}
                    style={[
                        isCompact ? [styles.optionAlternateTextCompact, styles.flex1] : styles.optionAlternateText,
                        styles.userSelectNone,
                        // A row that is faded must stay readable.
                        (isBold || isActive || !!option.pendingAction) && styles.sidebarLinkActiveText,
                    ]}
                >
                    {option.alternateText}
                </Text>
            </View>
            {(!!brickRoadIndicator || !!option.hasDraftComment || !!option.isPinned) && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.ml2]}>
                    {!!brickRoadIndicator && (
                        <Icon
                            testID={isError ? 'OptionRowLHN-redDot' : 'OptionRowLHN-greenDot'}
                            src={LedgerraIcons.DotIndicator}
                            fill={isError ? theme.danger : theme.success}
                            small
                        />
                    )}
                    {!!option.hasDraftComment && <Icon testID="OptionRowLHN-draft" src={LedgerraIcons.Pencil} fill={theme.icon} small />}
                    {!!option.isPinned && <Icon testID="OptionRowLHN-pin" src={LedgerraIcons.Pin} fill={theme.icon} small />}
                </View>
            )}
        </>
    );
}

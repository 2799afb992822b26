/*
 * Draws the end of a menu row as a series of independent parts, each with its own condition, so
 * several can show side by side. They come in a fixed order: badge, label, avatars, dot, spinner,
 * check mark and arrow. With none of the conditions met, the result is an empty fragment.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ActivityIndicator} from '@/components/ActivityIndicator';
import {Badge} from '@/components/Badge';
import {Icon} from '@/components/Icon';
import {ReportActionAvatars} from '@/components/ReportActionAvatars';
import {Text} from '@/components/Text';
import {useStyleUtils} from '@/hooks/useStyleUtils';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import type {ButtonState} from '@/libs/getButtonState';
import {LedgerraIcons} from '@/styles';
import type {MenuItemProps} from './types';

/**
 * Picked from `MenuItemProps`, so a change of type there applies here too. `state` is added by the
 * row and affects only the colour of the last icon.
 */
type MenuItemRightSideProps = Pick<
    MenuItemProps,
    | 'badgeText'
    | 'badgeStyle'
    | 'rightLabel'
    | 'brickRoadIndicator'
    | 'shouldShowRedDotIndicator'
    | 'shouldShowLoadingSpinnerIcon'
    | 'shouldShowSelectedItemCheck'
    | 'isSelected'
    | 'hasSubMenuItems'
    | 'iconRight'
    | 'shouldShowRightIcon'
    | 'rightIconReportID'
    | 'rightIconAccountID'
> & {state: ButtonState};

/** What a row says at its end, from the least to the most urgent, and where it leads. */
export function MenuItemRightSide({
    badgeText = '',
    badgeStyle,
    rightLabel = '',
    brickRoadIndicator,
    shouldShowRedDotIndicator = false,
    shouldShowLoadingSpinnerIcon = false,
    shouldShowSelectedItemCheck = false,
    isSelected = false,
    hasSubMenuItems = false,
    iconRight,
    shouldShowRightIcon = false,
    rightIconReportID,
    rightIconAccountID,
    state,
}: MenuItemRightSideProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    // Red wins: a success indicator together with `shouldShowRedDotIndicator` gives
    // `theme.danger`. Any indicator other than an error gives `theme.success` when that flag is
    // off. The colour alone draws no dot.
    const dotColor = shouldShowRedDotIndicator || brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR ? theme.danger : theme.success;
    // An icon of the caller's own replaces the arrow and is not drawn small. It doesn't show by
    // itself: `shouldShowRightIcon` or `hasSubMenuItems` must be set as well.
    const arrow = iconRight ?? LedgerraIcons.ArrowRight;
    // The `!!` turns empty texts and a zero into `false`, which React skips; a bare 0 would be
    // rendered, and React Native allows no text outside a text component. So an account ID of 0
    // counts as none and brings no avatar.
    return (
        <>
            {!!badgeText && <Badge text={badgeText} badgeStyles={badgeStyle} />}
            {!!rightLabel && <Text style={styles.textLabelSupporting}>{rightLabel}</Text>}
            {(!!rightIconReportID || !!rightIconAccountID) && (
                <ReportActionAvatars
                    reportID={rightIconReportID}
                    accountIDs={rightIconAccountID ? [rightIconAccountID] : undefined}
                    size={CONST.AVATAR_SIZE.SMALL}
                />
            )}
            {(!!brickRoadIndicator || shouldShowRedDotIndicator) && <Icon src={LedgerraIcons.DotIndicator} fill={dotColor} small />}
            {shouldShowLoadingSpinnerIcon && <ActivityIndicator size={CONST.ACTIVITY_INDICATOR_SIZE.SMALL} />}
            {shouldShowSelectedItemCheck && isSelected && (
                <View testID="MenuItem-check">
                    <Icon src={LedgerraIcons.Checkmark} fill={theme.iconSuccessFill} />
                </View>
            )}
            {(shouldShowRightIcon || hasSubMenuItems) && <Icon src={arrow} fill={StyleUtils.getIconFillColor(state)} small={!iconRight} />}
        </>
    );
}

/*
 * Draws the optional marks at the end of a row, in a fixed order: badge, label, avatar, dot,
 * spinner, check and right icon. Each has its own condition, so several can stand side by side,
 * and a row that asks for none gets nothing. They come without a box of their own, so the layout
 * is up to whatever holds them. The button state passed in affects just the colour of the right
 * icon.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {Badge} from '@/components/kit/basics/Badge';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {describeDot} from '@/libs/ui/describeDot';
import type {ButtonState} from '@/libs/ui/getButtonState';
import {LedgerraIcons} from '@/styles';
import type {MenuItemProps} from './types';

/**
 * Names and types follow `MenuItemProps`, so a change there reaches this part too. `state` is
 * added because the caller supplies it and it is no option of a menu item.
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
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    // Red wins: with `shouldShowRedDotIndicator` set, an indicator other than ERROR still gives a
    // red dot. The same value picks the spoken label and the fill, so the two agree.
    const isDotRed = shouldShowRedDotIndicator || brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
    // `iconRight` alone draws nothing; `shouldShowRightIcon` or `hasSubMenuItems` must be set as
    // well. The size test below compares assets by identity, so a caller's icon has to be the very
    // one in `LedgerraIcons` to count as dots or a check.
    const arrow = iconRight ?? LedgerraIcons.ArrowRight;
    // What leads somewhere is smaller than what is a control or a state
    const isArrow = arrow !== LedgerraIcons.ThreeDots && arrow !== LedgerraIcons.Checkmark;
    // The `!!` turns an empty string or a 0 into false. Without it such a value would itself
    // become a child, and React Native does not accept bare text outside a `Text`.
    return (
        <>
            {!!badgeText && <Badge text={badgeText} badgeStyles={badgeStyle} />}
            {!!rightLabel && <Text style={styles.textLabelSupporting}>{rightLabel}</Text>}
            {(!!rightIconReportID || !!rightIconAccountID) && (
                <ReportActionAvatars
                    reportID={rightIconReportID}
                    accountIDs={rightIconAccountID ? [rightIconAccountID] : undefined}
                    size={CONST.AVATAR_SIZE.SMALL}
                    singleAvatarContainerStyle={[]}
                    noRightMarginOnSubscriptContainer
                />
            )}
            {(!!brickRoadIndicator || shouldShowRedDotIndicator) && (
                <View role={CONST.ROLE.IMG} aria-label={translate(describeDot(isDotRed))}>
                    <Icon src={LedgerraIcons.DotIndicator} fill={isDotRed ? theme.danger : theme.success} small />
                </View>
            )}
            {shouldShowLoadingSpinnerIcon && <ActivityIndicator size={CONST.ACTIVITY_INDICATOR_SIZE.SMALL} />}
            {shouldShowSelectedItemCheck && isSelected && (
                <View testID="MenuItem-check">
                    <Icon src={LedgerraIcons.Checkmark} fill={theme.iconSuccessFill} />
                </View>
            )}
            {(shouldShowRightIcon || hasSubMenuItems) && <Icon src={arrow} fill={StyleUtils.getIconFillColor(state)} small={isArrow} />}
        </>
    );
}

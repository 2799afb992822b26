/*
 * Draws one row of a reorderable list of stops: a menu item with the stop's name or address, and
 * an invisible grip laid over its drag handle. The position is asked from getIndex while
 * rendering, and together with the number of stops it decides the label and the icon. A press
 * hands that position to onPress, while the grip and a long press both call
 * onSecondaryInteraction, so a drag can begin in two ways.
 */
import {Pressable, View} from 'react-native';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';
import type {WaypointCollection} from '@/types';

const ICONS = ['Location'] as const;

type DistanceRequestRenderItemProps = {
    waypoints: WaypointCollection;
    getIndex: () => number;
    onPress: (index: number) => void;
    /** A long press, which takes the row up. */
    onSecondaryInteraction?: () => void;
    /** The row is being dragged. */
    isActive?: boolean;
    disabled?: boolean;
    errorText?: string;
};

export function DistanceRequestRenderItem({
    waypoints,
    getIndex,
    onPress,
    onSecondaryInteraction,
    isActive = false,
    disabled,
    errorText,
}: DistanceRequestRenderItemProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Location} = useMemoizedLazyLedgerraIcons(ICONS);
    const index = getIndex();
    // The keys must run waypoint0, waypoint1 and so on without gaps, since the row is found by its
    // number and the last one by the count. An absent stop gives an empty title.
    const waypoint = waypoints[`waypoint${index}`];
    // With three stops, index 2 equals 3 - 1 and takes Location, while index 1 takes the dot. Row
    // 0 is settled further down before this value is used, so a lone stop still looks like a
    // start.
    const laterIcon = index === Object.keys(waypoints).length - 1 ? Location : LedgerraIcons.DotIndicator;

    return (
        <View>
            <MenuItemWithTopDescription
                description={translate(index === 0 ? 'distance.waypointDescription.start' : 'distance.waypointDescription.stop')}
                title={waypoint?.name || waypoint?.address || ''}
                icon={LedgerraIcons.DragHandles}
                iconFill={theme.icon}
                secondaryIcon={index === 0 ? LedgerraIcons.DotIndicatorUnfilled : laterIcon}
                secondaryIconFill={theme.icon}
                focused={isActive}
                disabled={disabled}
                errorText={errorText}
                errorTextStyle={styles.waypointError}
                onPress={() => onPress(index)}
                onSecondaryInteraction={({type}) => type !== 'contextmenu' && onSecondaryInteraction?.()}
                pressableTestID="waypointRow"
                shouldShowRightIcon
                shouldBlockSelection
            />
            {/* Over the grip, where a press takes the row up at once. The keys move the row itself. */}
            <Pressable aria-hidden accessible={false} tabIndex={-1} style={styles.waypointGrip} onPressIn={onSecondaryInteraction} testID="waypointGrip" />
        </View>
    );
}

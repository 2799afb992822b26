/*
 * Shows a route either on map tiles or as the app's own drawing, whichever `useTiles` decides, and
 * lays a button with the distance over it. Stops, line and bounds are prepared once and serve both
 * kinds. A failure of the tiles is handed back to `useTiles`. Each kind reports readiness in its
 * own way: the tiles through their callback, the drawing through an effect.
 */
import {useEffect, useEffectEvent, useMemo, useState} from 'react';
import {View} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getDistanceForDisplay} from '@/libs/model/DistanceRequestUtils';
import type {Coordinate} from '@/platform/maps';
import {DrawnMap} from './DrawnMap';
import {getBounds, type Size, unwrap} from './geometry';
import type {Box} from './placeLabels';
import {ToggleDistanceUnitButton} from './ToggleDistanceUnitButton';
import type {MapViewProps} from './types';
import {useTiles} from './useTiles';

const {DISTANCE_UNIT_KILOMETERS: KILOMETERS, DISTANCE_UNIT_MILES: MILES} = CONST.CUSTOM_UNITS;
/**
 * The most space in points between the route and the edge.
 */
const PADDING = 64;
/**
 * One shared array, because a new one as default at each render would make the memo below
 * recompute every time.
 */
const NO_ROUTE: Coordinate[] = [];

/** A touch that begins on the map stays with it, and doesn't scroll the page. */
const mapPanResponder = {onStartShouldSetResponder: () => true, onMoveShouldSetResponder: () => true, onResponderTerminationRequest: () => false};

/** A route with its stops. It has streets where the build names a map service that answers, and is drawn by the app otherwise. */
export function MapView({waypoints, directionCoordinates = NO_ROUTE, distanceInMeters, unit = MILES, interactive = true, onMapReady}: MapViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [userLocation] = useKorundWithSnapshot(KORUNDKEYS.USER_LOCATION);
    const {TileMap, styleURL, isDrawn, onFailure} = useTiles(CONFIG.MAP_STYLE_URL);
    // Unset until a layout with some width arrives. The drawing waits for it, while the tile map
    // is mounted without it.
    const [size, setSize] = useState<Size>();
    const [isUnitToggled, setIsUnitToggled] = useState(false);
    // Measured from the distance button, so that the drawing can keep its labels clear of it.
    const [distanceBox, setDistanceBox] = useState<Box>();

    const {stops, route, bounds, userCoordinate} = useMemo(() => {
        // Longitude comes first, as in the other coordinates. A map that isn't interactive doesn't
        // show where the user is.
        const user: Coordinate | undefined = interactive && userLocation ? [userLocation.longitude, userLocation.latitude] : undefined;
        // The stops are unwrapped first, since the line takes the first stop's longitude as its
        // reference. Line and stops would otherwise be able to land a full turn apart at the 180th
        // meridian. Without stops the line has no such reference.
        const places = unwrap(waypoints.map(({coordinate}) => coordinate));
        const line = unwrap(directionCoordinates, places[0]?.[0]);
        // The user's place sets the bounds only when there are no stops. Beside a route it is
        // marked but doesn't widen the view, so somebody far away doesn't shrink the route to a
        // speck.
        return {
            stops: waypoints.map((stop, index) => ({...stop, coordinate: places[index] ?? stop.coordinate})),
            route: line,
            bounds: getBounds(places.length === 0 && user ? [user] : [...places, ...line]),
            userCoordinate: user,
        };
    }, [waypoints, directionCoordinates, interactive, userLocation]);

    // Calls the newest `onMapReady` without making it a dependency. A parent that passes a new
    // function at each render therefore doesn't get the report again. It is sent when the drawing
    // is used from the start, and also when it takes over later.
    const reportReady = useEffectEvent(() => onMapReady?.());
    useEffect(() => {
        if (isDrawn) {
            reportReady();
        }
    }, [isDrawn]);

    const otherUnit = unit === MILES ? KILOMETERS : MILES;
    // The press is remembered as a departure from `unit`, not as a unit of its own, so the choice
    // turns around if the prop changes. The scale of the drawing follows it too.
    const shownUnit = isUnitToggled ? otherUnit : unit;
    // A distance of zero counts as none, and then there is no button.
    const distance = distanceInMeters ? getDistanceForDisplay(true, distanceInMeters, shownUnit, undefined, translate, true) : undefined;
    // Low maps get less: a height of 200 gives 200 / 4 = 50, and from 256 upwards it stays at 64.
    // Before the first layout, or without stops, it is 0.
    const padding = stops.length > 0 && size ? Math.min(PADDING, size.height / 4) : 0;
    // Dots for the tile map only, as the drawing makes its own markers. The user's dot is put in
    // front of these.
    const stopDots = stops.map(({coordinate, kind}) => ({coordinate, color: kind === 'end' ? theme.danger : theme.success}));

    return (
        <View
            style={styles.mapView}
            testID="MapView"
            onLayout={({nativeEvent: {layout}}) => layout.width > 0 && setSize({width: layout.width, height: layout.height})}
        >
            {isDrawn && (
                <View style={styles.mapLayer} role="img" aria-label={translate('distance.mapOf', {stops: stops.map(({name}) => name)})}>
                    {!!size?.width && !!size.height && (
                        <DrawnMap
                            {...size}
                            bounds={bounds}
                            padding={padding}
                            stops={stops}
                            route={route}
                            userCoordinate={userCoordinate}
                            unit={shownUnit}
                            covered={distanceBox && [distanceBox]}
                        />
                    )}
                </View>
            )}
            {!isDrawn && !!TileMap && !!styleURL && (
                <View style={styles.mapLayer} {...(interactive ? mapPanResponder : {pointerEvents: 'none'})}>
                    <TileMap
                        styleURL={styleURL}
                        bounds={bounds}
                        padding={padding}
                        route={route}
                        interactive={interactive}
                        onFailure={onFailure}
                        {...styles.mapDirection}
                        dots={userCoordinate ? [{coordinate: userCoordinate, color: theme.link}, ...stopDots] : stopDots}
                        onReady={() => onMapReady?.()}
                    />
                </View>
            )}
            {interactive && !!distance && (
                <ToggleDistanceUnitButton
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('distance.switchUnit', {distance})}
                    style={styles.mapDistance}
                    onLayout={({nativeEvent: {layout}}) => setDistanceBox({left: layout.x, top: layout.y, width: layout.width, height: layout.height})}
                    onPress={() => setIsUnitToggled(!isUnitToggled)}
                >
                    <Text style={[styles.textLabel, styles.textStrong, {color: theme.tooltipText}]}>{distance}</Text>
                </ToggleDistanceUnitButton>
            )}
        </View>
    );
}

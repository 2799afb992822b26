/*
 * Draws a route as SVG from coordinates alone. The bounds are fitted into a viewport, and through
 * it route, stops and the user's place are turned into screen points. Ground comes first, then the
 * user's dot, the line and the markers, since later shapes cover earlier ones. Names and scale are
 * ordinary views above the drawing, and they appear only where there is room. The whole is hidden
 * from screen readers and lets touches through, so a description has to come from the parent.
 */
import {useMemo} from 'react';
import {View} from 'react-native';
import Svg, {Circle, G, Path, Rect} from 'react-native-svg';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {convertDistanceUnit} from '@/libs/model/DistanceRequestUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import type {Bounds, Coordinate} from '@/platform/maps';
import type {DistanceUnit} from '@/types';
import {fitViewport, type Point, project, roundDownNicely, type Size, toPath, toScreen, type Viewport} from './geometry';
import {type Box, overlap, placeLabels} from './placeLabels';
import type {MapStop} from './types';
import {useLand} from './useLand';

/** The pin's tip is the origin. */
const PIN = 'M0 0C-3-6-12-13-12-22a12 12 0 0 1 24 0C12-13 3-6 0 0Z';
/**
 * Upper limit in points for the side of a grid square, and so for the scale bar too.
 */
const WIDEST_SQUARE = 72;
/**
 * The corner kept for the scale, 88 by 36 points: the widest bar with some space beside it, and
 * its text above.
 */
const SCALE_ROOM = {width: WIDEST_SQUARE + 16, height: 36};
const LEAST_SIDE_FOR_TEXTS = 170;

type DrawnMapProps = Size & {
    bounds: Bounds;
    padding: number;
    stops: MapStop[];
    route: Coordinate[];
    userCoordinate?: Coordinate;
    unit: DistanceUnit;
    /**
     * Places that something else already occupies, in this map's own points. Labels are placed
     * with these in view.
     */
    covered?: readonly Box[];
};

/** Squares of a round length, so that distances can be read off. */
function getGrid({width, height, metersPerPoint}: Viewport, unit: DistanceUnit) {
    // Works from points to a round length and back. If a point is 0.01 km, 72 points are 0.72 km;
    // should that round down to 0.5, the side becomes 0.5 / 0.01 = 50 points. Rounding down keeps
    // the side within the limit.
    const unitsPerPoint = convertDistanceUnit(metersPerPoint, unit);
    const length = roundDownNicely(unitsPerPoint * WIDEST_SQUARE);
    const side = length / unitsPerPoint;
    // The remainder shifts the lines so that one runs through the middle. With a room of 220 and a
    // side of 50 the first is at 110 % 50 = 10, and five lines follow at 10, 60, 110, 160 and 210.
    const lines = (room: number, draw: (place: string) => string) =>
        Array.from({length: Math.ceil(room / side)}, (_, index) => draw((((room / 2) % side) + index * side).toFixed(1))).join('');
    return {length, side, path: lines(width, (x) => `M${x} 0V${height}`) + lines(height, (y) => `M0 ${y}H${width}`)};
}

function Marker({kind, point: [x, y]}: {kind: MapStop['kind']; point: Point}) {
    const theme = useTheme();
    // Start and stops between are circles with swapped colours, centred on their point. Only the
    // end gets the pin.
    if (kind !== 'end') {
        const [fill, stroke] = kind === 'start' ? [theme.appBG, theme.text] : [theme.text, theme.appBG];
        return <Circle cx={x} cy={y} r={7} fill={fill} stroke={stroke} strokeWidth={kind === 'start' ? 4 : 3} />;
    }
    // Moving the origin to the stop puts the pin's tip there, with its head above.
    return (
        <G transform={`translate(${x} ${y})`}>
            <Path d={PIN} fill={theme.danger} stroke={theme.appBG} strokeWidth={2} />
            <Circle cy={-22} r={4.5} fill={theme.appBG} />
        </G>
    );
}

/** The map that needs no service: route and stops on squared ground, with coasts from afar. */
export function DrawnMap({width, height, bounds, padding, stops, route, userCoordinate, unit, covered}: DrawnMapProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Width and height are listed singly because the size object here is new at each render. The
    // viewport stays the same object as long as the bounds do.
    const viewport = useMemo(() => fitViewport(bounds, {width, height}, padding), [bounds, width, height, padding]);
    // Undefined means plain ground with the grid. Any other value means water, with the land
    // painted over it if there is a path.
    const land = useLand(viewport);
    const locate = (coordinate: Coordinate) => toScreen(project(coordinate), viewport);

    // Needed even where coasts replace the squares, because the scale takes its length and width
    // from it.
    const grid = getGrid(viewport, unit);
    const line = toPath(route.map(locate));
    const marked = stops.map((stop) => ({...stop, point: locate(stop.coordinate), isPin: stop.kind === 'end'}));
    // The shorter side decides: a map of 300 by 160 gets neither names nor scale.
    const hasTexts = Math.min(width, height) >= LEAST_SIDE_FOR_TEXTS && stops.length > 0;
    // The result runs parallel to `marked`, and a stop whose entry is empty keeps its marker but
    // shows no name.
    const labels = hasTexts ? placeLabels(marked, viewport, covered) : [];
    const scaleCorner = {left: 0, top: height - SCALE_ROOM.height, ...SCALE_ROOM};
    // Names come before the scale: one label that reaches into the corner removes it.
    const hasScale = hasTexts && !labels.some((label) => label && overlap(label, scaleCorner));
    // Without a place both are undefined. The drawing tests for just that, so a dot at x = 0 isn't
    // lost.
    const [userX, userY] = userCoordinate ? locate(userCoordinate) : [];
    // Shared by the two strokes of the route. The lower one is 4 points wider, which leaves a rim
    // of 2 on either side of the coloured line.
    const stroke = {fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round'} as const;

    return (
        <View style={styles.mapLayer} aria-hidden pointerEvents="none">
            <Svg width={width} height={height}>
                <Rect width={width} height={height} fill={land === undefined ? theme.mapLand : theme.mapWater} />
                {!!land && <Path d={land} fill={theme.mapLand} stroke={theme.mapLine} strokeLinejoin="round" />}
                {land === undefined && <Path d={grid.path} stroke={theme.mapLine} strokeOpacity={0.45} />}
                {userX !== undefined && (
                    <>
                        <Circle cx={userX} cy={userY} r={14} fill={theme.link} fillOpacity={0.18} />
                        <Circle cx={userX} cy={userY} r={5.5} fill={theme.link} stroke={theme.appBG} strokeWidth={2} />
                    </>
                )}
                {!!line && (
                    <>
                        <Path d={line} {...stroke} stroke={theme.appBG} strokeWidth={styles.mapDirection.lineWidth + 2} />
                        <Path d={line} {...stroke} stroke={styles.mapDirection.lineColor} strokeWidth={styles.mapDirection.lineWidth - 2} testID="routeLine" />
                    </>
                )}
                {marked.map(({id, kind, point}) => (
                    <Marker key={id} kind={kind} point={point} />
                ))}
            </Svg>
            {marked.map(
                ({id, name}, index) =>
                    !!labels[index] && (
                        <View key={id} style={[styles.pAbsolute, styles.alignItemsCenter, labels[index]]}>
                            <Text numberOfLines={1} style={[styles.textMicroBold, styles.mapLabel]}>
                                {name}
                            </Text>
                        </View>
                    ),
            )}
            {hasScale && (
                <View style={styles.mapScale}>
                    <Text style={styles.textMicroSupporting}>{`${toLocaleDecimal(String(grid.length))} ${unit}`}</Text>
                    <View style={[styles.mapScaleBar, {width: grid.side}]} />
                </View>
            )}
        </View>
    );
}

/*
 * Draws a map with MapLibre's native view: a camera that fits the bounds, a source of dots and, if
 * there is one, a route. It holds no state, so new props flow straight into the sources and
 * layers. Two callbacks report whether the map has loaded.
 */
import {Camera, GeoJSONSource, Layer, Map as NativeMap} from '@maplibre/maplibre-react-native';
import {buildDotLayer, buildRouteLayer, CLOSEST_FIT_ZOOM, DOT_SOURCE, ROUTE_SOURCE, toLine, toPoints} from './layers';
import type {TileMapProps} from './types';

function Direction({coordinates, lineColor, lineWidth}: Pick<TileMapProps, 'lineColor' | 'lineWidth'> & {coordinates: TileMapProps['route']}) {
    // An empty route mounts no source at all. When one comes later, its layer is added after the
    // dots, and beforeId is what still puts it beneath them.
    return (
        coordinates.length > 0 && (
            <GeoJSONSource id={ROUTE_SOURCE} data={toLine(coordinates)}>
                <Layer {...buildRouteLayer(lineColor, lineWidth)} beforeId={buildDotLayer().id} />
            </GeoJSONSource>
        )
    );
}

export function TileMap({styleURL, bounds, padding, route, dots, lineColor, lineWidth, interactive, onReady, onFailure}: TileMapProps) {
    return (
        <NativeMap
            mapStyle={styleURL}
            dragPan={interactive}
            touchZoom={interactive}
            doubleTapZoom={interactive}
            touchRotate={false}
            touchPitch={false}
            logo={false}
            onDidFinishLoadingMap={onReady}
            onDidFailLoadingMap={onFailure}
        >
            <Camera bounds={bounds} maxZoom={CLOSEST_FIT_ZOOM} padding={{top: padding, right: padding, bottom: padding, left: padding}} />
            <GeoJSONSource id={DOT_SOURCE} data={toPoints(dots)}>
                <Layer {...buildDotLayer()} />
            </GeoJSONSource>
            <Direction coordinates={route} lineColor={lineColor} lineWidth={lineWidth} />
        </NativeMap>
    );
}

/*
 * Keeps a MapLibre map inside a div and carries React's props over to it. One effect opens the map
 * for a style address and removes it again. Once the style has loaded, the map goes into state,
 * which sets off the two effects that supply data and move the view.
 */
import {type GeoJSONSource, getVersion, setWorkerUrl, Map as WebMap} from 'maplibre-gl';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {buildDotLayer, buildRouteLayer, CLOSEST_FIT_ZOOM, DOT_SOURCE, ROUTE_SOURCE, toLine, toPoints} from './layers';
import type {TileMapProps} from './types';

/**
 * The version in the path keeps the worker and stylesheet in step with the loaded library.
 */
const getFolder = () => `${location.origin}/vendor/map-${getVersion()}/`;

export function TileMap({styleURL, bounds, padding, route, dots, lineColor, lineWidth, interactive, onReady, onFailure}: TileMapProps) {
    const container = useRef<HTMLDivElement>(null);
    const [map, setMap] = useState<WebMap>();
    const [west, south, east, north] = bounds;

    // As an effect event this reads the current props without making them dependencies, so only a
    // new styleURL opens another map.
    const open = useEffectEvent((element: HTMLDivElement, style: string) => {
        setWorkerUrl(`${getFolder()}worker.js`);
        const opened = new WebMap({container: element, style, interactive, bounds, fitBoundsOptions: {padding, maxZoom: CLOSEST_FIT_ZOOM}, dragRotate: false});
        // Once the style is there, a tile that fails only leaves a gap.
        opened.on('error', onFailure);
        // Sources and layers need a loaded style. The sources start empty, and the route layer
        // goes in first so that the dots lie above it.
        opened.once('style.load', () => {
            opened.off('error', onFailure);
            opened.addSource(ROUTE_SOURCE, {type: 'geojson', data: toLine([])});
            opened.addSource(DOT_SOURCE, {type: 'geojson', data: toPoints([])});
            opened.addLayer(buildRouteLayer(lineColor, lineWidth));
            opened.addLayer(buildDotLayer());
            setMap(opened);
            onReady();
        });
        return opened;
    });
    const giveUp = useEffectEvent(onFailure);
    useEffect(() => {
        try {
            const opened = container.current && open(container.current, styleURL);
            return () => {
                // Without this the effects below would go on using the removed map.
                setMap(undefined);
                opened?.remove();
            };
        } catch {
            // A browser without 3D graphics.
            giveUp();
        }
    }, [styleURL]);

    useEffect(() => {
        map?.getSource<GeoJSONSource>(ROUTE_SOURCE)?.setData(toLine(route));
        map?.getSource<GeoJSONSource>(DOT_SOURCE)?.setData(toPoints(dots));
    }, [map, route, dots]);
    // The bounds are compared as four numbers, so a new array with the same values doesn't move
    // the view back.
    useEffect(() => {
        map?.fitBounds([west, south, east, north], {padding, maxZoom: CLOSEST_FIT_ZOOM});
    }, [map, west, south, east, north, padding]);

    return (
        <>
            <link rel="stylesheet" href={`${getFolder()}map.css`} />
            <div ref={container} style={{position: 'absolute', inset: 0}} />
        </>
    );
}

import type {ThemeColors} from '../themes';
import {webStyle} from '../utils/webStyle';
import type {NamedStyles} from './types';

/** The map of a distance expense. */
export const routeMaps = (theme: ThemeColors) =>
    ({
        mapView: {backgroundColor: theme.mapLand, flex: 1},
        mapLayer: {bottom: 0, left: 0, position: 'absolute', right: 0, top: 0},
        mapEditView: {flex: 1, minHeight: 240},
        waypointGrip: {bottom: 0, left: 0, position: 'absolute', top: 0, width: 56, ...webStyle({cursor: 'grab', touchAction: 'none'})},
        waypointError: {paddingLeft: 84},
        mapLabel: {backgroundColor: theme.appBG, borderRadius: 11, lineHeight: 22, maxWidth: '100%', overflow: 'hidden', paddingHorizontal: 8},
        mapScale: {bottom: 12, left: 14, position: 'absolute'},
        mapScaleBar: {borderColor: theme.textSupporting, borderTopWidth: 0, borderWidth: 1, height: 5},
        mapDistance: {backgroundColor: theme.tooltipBG, borderRadius: 16, left: 12, paddingHorizontal: 12, paddingVertical: 7, position: 'absolute', top: 12},
    }) as const satisfies NamedStyles;

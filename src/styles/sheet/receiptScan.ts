/*
 * Maps a theme to the styles of the receipt camera: its view, focus mark, buttons, shutter and the
 * strip of previews. The focus mark is 64 wide and shifted by -32 both ways, so its centre lies on
 * its parent's top left corner; moving that parent to the touched point centres the mark there.
 */
import {colors} from '../colors';
import type {ThemeColors} from '../themes';
import type {NamedStyles} from './types';

const CENTRED = {alignItems: 'center', justifyContent: 'center'} as const;
/**
 * Half the side as radius gives a full circle: circle(76) has radius 38. The shutter's border of 3
 * leaves 70 inside, so its core of 62 stands 4 clear all round.
 */
const circle = (side: number) => ({borderRadius: side / 2, height: side, width: side});

/** The camera of the scan step. */
export const receiptScan = (theme: ThemeColors) =>
    ({
        cameraView: {...CENTRED, backgroundColor: theme.overlay, borderRadius: 20, flex: 1, marginHorizontal: 20, marginTop: 12, overflow: 'hidden'},
        cameraFocusIndicator: {...circle(64), borderColor: colors.white, borderWidth: 2, left: -32, position: 'absolute', top: -32},
        cameraBlink: {backgroundColor: theme.overlay},
        cameraFlashCorner: {position: 'absolute', right: 12, top: 12},
        cameraFlashButton: {...CENTRED, ...circle(44), backgroundColor: 'rgba(0, 0, 0, 0.55)'},
        cameraControls: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16},
        cameraSideButton: {...CENTRED, ...circle(56)},
        cameraSideButtonOn: {backgroundColor: theme.buttonDefaultBG, borderColor: theme.success, borderWidth: 2},
        cameraShutter: {...CENTRED, ...circle(76), borderColor: theme.success, borderWidth: 3},
        cameraShutterCore: {...circle(62), backgroundColor: theme.success},
        cameraShutterResting: {opacity: 0.4},
        receiptPreviews: {alignItems: 'flex-start', flexDirection: 'row', height: 68, paddingHorizontal: 12},
        receiptPlaceholder: {backgroundColor: theme.hoverComponentBG, borderRadius: 8, height: 52, width: 52},
    }) as const satisfies NamedStyles;

/*
 * Builds one flat table of small, fixed styles for corners, image fit, text and sizes. Four maps
 * are checked against `Maps` and then spread into `utilityMaps`, where a name repeated in a later
 * map would silently replace the earlier one. Browser-only values pass through `webStyle` or
 * `platformLength` while the module loads, so the platform is settled once.
 */
import type {ImageStyle, TextStyle} from 'react-native';
import {platformLength, webStyle} from './webStyle';

/**
 * Used with `satisfies`, so values are checked while each map keeps its exact names; as an
 * annotation it would widen them to any string.
 */
type Maps = Record<string, TextStyle | ImageStyle>;

/**
 * Keeps a name present with no effect, so that looking it up gives an object and not undefined.
 * The names that use it share this one object.
 */
const NOTHING = {};

const borderRadius = {
    br0: {borderRadius: 0},
    br1: {borderRadius: 4},
    br2: {borderRadius: 8},
    br3: {borderRadius: 12},
    br4: {borderRadius: 16},
} as const satisfies Maps;

const objectFit = {
    oFCover: {objectFit: 'cover'},
    oFFill: {objectFit: 'fill'},
    oFContain: {objectFit: 'contain'},
    oFNone: {objectFit: 'none'},
} as const satisfies Maps;

const text = {
    textDecorationLineNone: {textDecorationLine: 'none'},
    lineThrough: {textDecorationLine: 'line-through', textDecorationStyle: 'solid'},
    underlineLineThrough: {textDecorationLine: 'underline line-through', textDecorationStyle: 'solid'},
    userSelectText: {userSelect: 'text'},
    userSelectNone: {userSelect: 'none'},
    translateZ0: {transform: ''},
    // Text wraps, breaks long words and keeps its blanks without being told, on phones and in the browser alike.
    textUnderlinePositionUnder: NOTHING,
    textDecorationSkipInkNone: NOTHING,
    visible: NOTHING,
    hidden: NOTHING,
    noWrap: webStyle({whiteSpace: 'nowrap'}),
    preWrap: webStyle({whiteSpace: 'pre-wrap'}),
    pre: webStyle({whiteSpace: 'pre'}),
    breakWord: webStyle({wordBreak: 'break-word'}),
    breakAll: webStyle({wordBreak: 'break-all'}),
} as const satisfies Maps;

/**
 * Names count in different units, so read the value: `h7` is 7 × 4 = 28, `w50` is 50% and `mnw120`
 * is 120. The `vh` entries are a share of the window in the browser but of the parent on phones.
 */
const sizing = {
    h0: {height: 0},
    h7: {height: 28},
    h10: {height: 40},
    h13: {height: 52},
    h68: {height: 272},
    h100: {height: '100%'},
    mh100: {maxHeight: '100%'},
    mh45vh: {maxHeight: platformLength('45vh', '45%')},
    mh65vh: {maxHeight: platformLength('65vh', '65%')},
    mh85vh: {maxHeight: platformLength('85vh', '85%')},
    mnh0: {minHeight: 0},
    mnh13: {minHeight: 52},
    mnh20: {minHeight: 80},
    mnh40: {minHeight: 40},
    mnh100: {minHeight: '100%'},
    mnw0: {minWidth: 0},
    mnw2: {minWidth: 8},
    mnw25: {minWidth: '25%'},
    mnw60: {minWidth: '60%'},
    mnw100: {minWidth: '100%'},
    mnw64p: {minWidth: 64},
    mnw100p: {minWidth: 100},
    mnw120: {minWidth: 120},
    mnw200: {minWidth: 200},
    mwn: {maxWidth: 'auto'},
    mw50: {maxWidth: '50%'},
    mw75: {maxWidth: '75%'},
    mw100: {maxWidth: '100%'},
    w15: {width: '15%'},
    w20: {width: '20%'},
    w25: {width: '25%'},
    w40: {width: '40%'},
    w50: {width: '50%'},
    w70: {width: '70%'},
    w80: {width: '80%'},
    w90: {width: '90%'},
    w100: {width: '100%'},
    wAuto: {width: 'auto'},
    wFitContent: {width: platformLength('fit-content', 'auto')},
} as const satisfies Maps;

/** Styles of one property each, under the names by which every sheet holds them. */
export const utilityMaps = {...borderRadius, ...objectFit, ...text, ...sizing};

/*
 * Reads colour strings into red, green and blue channels and computes with them. Blending works on
 * channels, while the darkness check and the opacity style parse their input themselves.
 */
import type {ViewStyle} from 'react-native';

type Channels = readonly [number, number, number];

const HEX_COLOR = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;
/**
 * The pattern has no end anchor, so rgba() matches too and its alpha is ignored.
 */
const RGB_COLOR = /^rgba?\(\s*(\d+(?:\.\d+)?)\s*,\s*(\d+(?:\.\d+)?)\s*,\s*(\d+(?:\.\d+)?)/i;

function toChannels(match: RegExpExecArray, base: 10 | 16): Channels {
    const read = (text: string | undefined) => (base === 16 ? Number.parseInt(text ?? '0', 16) : Number(text ?? 0));
    return [read(match[1]), read(match[2]), read(match[3])];
}

export function parseColor(color: string): Channels | undefined {
    const rgb = RGB_COLOR.exec(color);
    if (rgb) {
        return toChannels(rgb, 10);
    }
    const hex = HEX_COLOR.exec(color);
    return hex ? toChannels(hex, 16) : undefined;
}

/** The opaque colour that shows when `top` lies over `bottom` at this opacity. */
export function layColorOver(top: Channels, bottom: Channels, opacity: number): Channels {
    // At opacity 0.25 a channel of 100 over 200 gives 25 + 150 = 175.
    const blend = (index: 0 | 1 | 2) => Math.round(top[index] * opacity + bottom[index] * (1 - opacity));
    return [blend(0), blend(1), blend(2)];
}

/** Whether white text reads better on a colour than black text. */
export function isDarkColor(color: string): boolean {
    // A colour that cannot be read counts as white, hence not dark.
    const [red, green, blue] = parseColor(color) ?? [255, 255, 255];
    return red * 0.299 + green * 0.587 + blue * 0.114 < 150;
}

/**
 * An unreadable colour gives an empty style.
 */
export function getBackgroundColorWithOpacityStyle(color: string, opacity: number): ViewStyle {
    const channels = parseColor(color);
    return channels ? {backgroundColor: `rgba(${channels.join(', ')}, ${opacity})`} : {};
}

import {Gunzip} from 'fflate';

/** A few kilobytes can claim to be gigabytes. */
const LARGEST_OUTPUT = 16 * 1024 * 1024;

/** Packed data grow about a thousandfold at most, so the size is looked at after each megabyte. */
const STEP = 1024;

function isGzip(data: Uint8Array): boolean {
    return data[0] === 0x1f && data[1] === 0x8b;
}

/** Unpacks gzip data, which the phones' script engine cannot do by itself. Throws when they are damaged or too large. */
export function gunzip(data: Uint8Array): Uint8Array {
    if (!isGzip(data)) {
        throw new Error('The data do not begin like gzip data.');
    }
    const pieces: Uint8Array[] = [];
    let size = 0;
    const stream = new Gunzip((piece) => {
        size += piece.length;
        if (size > LARGEST_OUTPUT) {
            throw new Error('The gzip data are too large when unpacked.');
        }
        pieces.push(piece);
    });
    for (let start = 0; start < data.length; start += STEP) {
        stream.push(data.subarray(start, start + STEP), start + STEP >= data.length);
    }
    // The stream takes data that are cut off. Whole ones end with their size.
    if (size !== new DataView(data.buffer, data.byteOffset, data.length).getUint32(data.length - 4, true)) {
        throw new Error('The gzip data end too early.');
    }

    const output = new Uint8Array(size);
    let end = 0;
    for (const piece of pieces) {
        output.set(piece, end);
        end += piece.length;
    }
    return output;
}

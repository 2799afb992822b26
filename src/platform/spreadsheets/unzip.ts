/*
 * Finds the files in a ZIP archive held in memory and unpacks them one at a time. listEntries
 * reads the directory at the archive's end and notes where the data of each file begins;
 * unpackEntry needs such an entry together with the same bytes. The contents go to a callback in
 * pieces.
 */
import {Inflate} from 'fflate';
import {MOST_BYTES, SpreadsheetError} from './SpreadsheetError';

/** How much is unpacked in one go. */
const PIECE = 8_192;

const END_SIZE = 22;
const LONGEST_COMMENT = 65_535;
const END = 0x06054b50;
const ENTRY = 0x02014b50;
/**
 * ZIP64 archives put this in a size field when the real size stands elsewhere, so it is no size to
 * compare or add.
 */
const UNKNOWN_SIZE = 0xffffffff;

export type ZipEntry = {start: number; packedSize: number; size: number; isPacked: boolean};

/** The files of an archive, by their lower-case paths. */
export function listEntries(bytes: Uint8Array): Map<string, ZipEntry> {
    const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
    let end = bytes.length - END_SIZE;
    // Searches backwards, because a comment of unknown length may follow the end record: in 1,000
    // bytes it starts at 978.
    while (end >= 0 && end >= bytes.length - END_SIZE - LONGEST_COMMENT && view.getUint32(end, true) !== END) {
        end -= 1;
    }
    const entries = new Map<string, ZipEntry>();
    let at = view.getUint32(end + 16, true);
    while (view.getUint32(at, true) === ENTRY) {
        const nameLength = view.getUint16(at + 28, true);
        const name = new TextDecoder().decode(bytes.subarray(at + 46, at + 46 + nameLength));
        const header = view.getUint32(at + 42, true);
        // The local header has its own name and extra lengths, which may differ from the
        // directory's. A header at 100 with lengths 8 and 0 gives start 138. Of two equal paths
        // the later wins.
        entries.set(name.replaceAll('\\', '/').toLowerCase(), {
            start: header + 30 + view.getUint16(header + 26, true) + view.getUint16(header + 28, true),
            packedSize: view.getUint32(at + 20, true),
            size: view.getUint32(at + 24, true),
            isPacked: view.getUint16(at + 10, true) !== 0,
        });
        at += 46 + nameLength + view.getUint16(at + 30, true) + view.getUint16(at + 32, true);
    }
    return entries;
}

/**
 * Unpacks one file piece by piece. What it really unpacks to counts: the size that an archive tells may be false.
 * @param pause lets others in between two pieces
 */
export async function unpackEntry(
    bytes: Uint8Array,
    {start, packedSize, size, isPacked}: ZipEntry,
    onPiece: (piece: Uint8Array) => void,
    pause: () => Promise<void>,
): Promise<void> {
    let total = 0;
    const take = (piece: Uint8Array) => {
        total += piece.length;
        // Counted before the piece is passed on, so onPiece never receives more than MOST_BYTES in
        // total.
        if (total > MOST_BYTES) {
            throw new SpreadsheetError('tooLarge');
        }
        onPiece(piece);
    };
    if (size > MOST_BYTES && size !== UNKNOWN_SIZE) {
        throw new SpreadsheetError('tooLarge');
    }
    const end = packedSize === UNKNOWN_SIZE ? bytes.length : start + packedSize;
    const inflate = isPacked ? new Inflate(take) : undefined;
    for (let at = start; at < end; at += PIECE) {
        const piece = bytes.subarray(at, Math.min(at + PIECE, end));
        if (inflate) {
            // The flag marks the last piece: with 10,000 packed bytes it is true on the second
            // push.
            inflate.push(piece, at + PIECE >= end);
        } else {
            take(piece);
        }
        await pause();
    }
}

/** The contents of the boxes of one name, among those that stand side by side in an MP4 or QuickTime file. */
function findBoxes(content: Buffer, name: string): Buffer[] {
    const found: Buffer[] = [];
    for (let start = 0; start + 8 <= content.length; ) {
        const stated = content.readUInt32BE(start);
        // 1: the length follows in eight bytes. 0: the box goes to the end.
        const head = stated === 1 && start + 16 <= content.length ? 16 : 8;
        const length = head === 16 ? Number(content.readBigUInt64BE(start + 8)) : stated || content.length - start;
        if (length < head) {
            break;
        }
        if (content.toString('latin1', start + 4, start + 8) === name) {
            found.push(content.subarray(start + head, start + length));
        }
        start += length;
    }
    return found;
}

/** A track's header ends with its matrix and its size. Sound has none. */
function readSize(header: Buffer): {width: number; height: number} | undefined {
    if (header.length < 84) {
        return undefined;
    }
    const [width, height] = [header.readUInt16BE(header.length - 8), header.readUInt16BE(header.length - 4)];
    const isTurned = header.readInt32BE(header.length - 44) === 0;
    return width && height ? {width: isTurned ? height : width, height: isTurned ? width : height} : undefined;
}

function readSeconds(header: Buffer | undefined): number | undefined {
    if (!header || header.length < 32) {
        return undefined;
    }
    const [scale, length] =
        header[0] === 1 ? [header.readUInt32BE(20), Number(header.readBigUInt64BE(24))] : [header.readUInt32BE(12), header.readUInt32BE(16)];
    return scale && length ? Math.round((length / scale) * 100) / 100 : undefined;
}

/** What the header of a video says: its length in seconds, and its size as it is shown. Nothing for other formats. */
export function measureVideo(content: Uint8Array): {duration?: number; width?: number; height?: number} {
    const [movie = Buffer.alloc(0)] = findBoxes(Buffer.from(content.buffer, content.byteOffset, content.length), 'moov');
    const tracks = findBoxes(movie, 'trak').flatMap((track) => findBoxes(track, 'tkhd'));
    return {duration: readSeconds(findBoxes(movie, 'mvhd')[0]), ...tracks.map(readSize).find(Boolean)};
}

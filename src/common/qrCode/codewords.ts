import {buildErrorCorrection} from './errorCorrection';

/** Per size from 1 on: all bytes of the code, how many of each block mend errors, and the blocks. A reader can lose 15 % of the picture. */
const SIZES = [
    {total: 26, correction: 10, blocks: 1},
    {total: 44, correction: 16, blocks: 1},
    {total: 70, correction: 26, blocks: 1},
    {total: 100, correction: 18, blocks: 2},
    {total: 134, correction: 24, blocks: 2},
    {total: 172, correction: 16, blocks: 4},
    {total: 196, correction: 18, blocks: 4},
    {total: 242, correction: 22, blocks: 4},
    {total: 292, correction: 22, blocks: 5},
    {total: 346, correction: 26, blocks: 5},
] as const;

const BYTE_MODE = 0b0100;
/** From this size on the length of the text takes two bytes. */
const FIRST_LONG_SIZE = 10;
const PADDING = [0xec, 0x11];

const toBits = (value: number, length: number) => Array.from({length}, (_, index) => (value >>> (length - 1 - index)) & 1);

/** The bytes of a QR code in the order in which they are drawn, and the smallest size that has room for them. */
export function buildCodewords(text: string): {size: number; codewords: number[]} {
    const bytes = [...new TextEncoder().encode(text)];
    const index = SIZES.findIndex(({total, correction, blocks}, position) => {
        const overhead = position + 1 >= FIRST_LONG_SIZE ? 3 : 2;
        return bytes.length + overhead <= total - correction * blocks;
    });
    const chosen = SIZES[index];
    if (!chosen) {
        throw new Error(`A text of ${bytes.length} bytes is too long for a QR code of this app.`);
    }
    const size = index + 1;
    const {total, correction, blocks} = chosen;
    const capacity = total - correction * blocks;

    const bits = [...toBits(BYTE_MODE, 4), ...toBits(bytes.length, size >= FIRST_LONG_SIZE ? 16 : 8), ...bytes.flatMap((byte) => toBits(byte, 8))];
    // The end is marked by four empty bits, and the last byte filled up.
    bits.push(...Array.from({length: Math.min(4, capacity * 8 - bits.length)}, () => 0));
    bits.push(...Array.from({length: (8 - (bits.length % 8)) % 8}, () => 0));
    const data = Array.from({length: bits.length / 8}, (_, position) => Number.parseInt(bits.slice(position * 8, position * 8 + 8).join(''), 2));
    for (let filler = 0; data.length < capacity; filler++) {
        data.push(PADDING[filler % 2] ?? 0);
    }

    const shortLength = Math.floor(capacity / blocks);
    const firstLongBlock = blocks - (capacity % blocks);
    let start = 0;
    const dataBlocks = Array.from({length: blocks}, (_, block) => {
        const length = shortLength + (block >= firstLongBlock ? 1 : 0);
        start += length;
        return data.slice(start - length, start);
    });
    const correctionBlocks = dataBlocks.map((block) => buildErrorCorrection(block, correction));
    // One byte of each block in turn, so that a stain does not hit a single block.
    const interleave = (list: readonly number[][]) =>
        Array.from({length: Math.max(...list.map((block) => block.length))}, (_, position) => list.flatMap((block) => block[position] ?? [])).flat();
    return {size, codewords: [...interleave(dataBlocks), ...interleave(correctionBlocks)]};
}

/** Phones bring no way to unpack gzip data into their script engine, so it is done here, after RFC 1951 and 1952. */

const LENGTH_CODES = {
    base: [3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 15, 17, 19, 23, 27, 31, 35, 43, 51, 59, 67, 83, 99, 115, 131, 163, 195, 227, 258],
    bits: [0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 0],
};
const DISTANCE_CODES = {
    base: [1, 2, 3, 4, 5, 7, 9, 13, 17, 25, 33, 49, 65, 97, 129, 193, 257, 385, 513, 769, 1025, 1537, 2049, 3073, 4097, 6145, 8193, 12289, 16385, 24577],
    bits: [0, 0, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13],
};
/** The order in which a block tells the lengths of the codes for its code lengths. */
const LENGTH_ORDER = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];

const END_OF_BLOCK = 256;
const LONGEST_CODE = 15;

/** A few kilobytes can claim to be gigabytes. */
const LARGEST_OUTPUT = 16 * 1024 * 1024;

/** How many codes there are of each length, and the symbols in the order of their codes. */
type Codes = {counts: number[]; symbols: number[]};

function buildCodes(lengths: readonly number[]): Codes {
    const counts = new Array<number>(LONGEST_CODE + 1).fill(0);
    for (const length of lengths) {
        counts[length] = (counts[length] ?? 0) + 1;
    }
    counts[0] = 0;
    const symbols = lengths
        .map((length, symbol) => ({length, symbol}))
        .filter(({length}) => length > 0)
        .sort((one, other) => one.length - other.length || one.symbol - other.symbol)
        .map(({symbol}) => symbol);
    return {counts, symbols};
}

const FIXED_LITERALS = buildCodes(Array.from({length: 288}, (_, symbol) => (symbol < 144 ? 8 : symbol < 256 ? 9 : symbol < 280 ? 7 : 8)));
const FIXED_DISTANCES = buildCodes(new Array<number>(30).fill(5));

class BitReader {
    private buffered = 0;
    private bitCount = 0;

    constructor(
        private readonly data: Uint8Array,
        private position: number,
    ) {}

    byte(): number {
        const byte = this.data[this.position++];
        if (byte === undefined) {
            throw new Error('The gzip data end too early.');
        }
        return byte;
    }

    bits(count: number): number {
        while (this.bitCount < count) {
            this.buffered |= this.byte() << this.bitCount;
            this.bitCount += 8;
        }
        const value = this.buffered & ((1 << count) - 1);
        this.buffered >>>= count;
        this.bitCount -= count;
        return value;
    }

    /** Goes on with the next whole byte. */
    align(): void {
        this.buffered = 0;
        this.bitCount = 0;
    }

    symbol({counts, symbols}: Codes): number {
        let code = 0;
        let first = 0;
        let index = 0;
        for (let length = 1; length <= LONGEST_CODE; length++) {
            code |= this.bits(1);
            const count = counts[length] ?? 0;
            const symbol = code - first < count ? symbols[index + code - first] : undefined;
            if (symbol !== undefined) {
                return symbol;
            }
            index += count;
            first = (first + count) << 1;
            code <<= 1;
        }
        throw new Error('The gzip data hold a code that means nothing.');
    }
}

function readOwnCodes(reader: BitReader): {literals: Codes; distances: Codes} {
    const literalCount = reader.bits(5) + 257;
    const distanceCount = reader.bits(5) + 1;
    const lengthCount = reader.bits(4) + 4;
    const lengthsOfLengths = new Array<number>(19).fill(0);
    for (const symbol of LENGTH_ORDER.slice(0, lengthCount)) {
        lengthsOfLengths[symbol] = reader.bits(3);
    }
    const lengthCodes = buildCodes(lengthsOfLengths);
    const lengths: number[] = [];
    while (lengths.length < literalCount + distanceCount) {
        const symbol = reader.symbol(lengthCodes);
        if (symbol < 16) {
            lengths.push(symbol);
            continue;
        }
        const repeated = symbol === 16 ? (lengths.at(-1) ?? 0) : 0;
        const times = symbol === 16 ? 3 + reader.bits(2) : symbol === 17 ? 3 + reader.bits(3) : 11 + reader.bits(7);
        lengths.push(...new Array<number>(times).fill(repeated));
    }
    return {literals: buildCodes(lengths.slice(0, literalCount)), distances: buildCodes(lengths.slice(literalCount, literalCount + distanceCount))};
}

function readAmount(reader: BitReader, {base, bits}: typeof LENGTH_CODES, code: number): number {
    const start = base[code];
    if (start === undefined) {
        throw new Error('The gzip data hold a length that means nothing.');
    }
    return start + reader.bits(bits[code] ?? 0);
}

function inflateBlock(reader: BitReader, output: number[], literals: Codes, distances: Codes): void {
    for (let symbol = reader.symbol(literals); symbol !== END_OF_BLOCK; symbol = reader.symbol(literals)) {
        if (symbol < END_OF_BLOCK) {
            output.push(symbol);
            continue;
        }
        const length = readAmount(reader, LENGTH_CODES, symbol - END_OF_BLOCK - 1);
        const start = output.length - readAmount(reader, DISTANCE_CODES, reader.symbol(distances));
        if (start < 0 || output.length > LARGEST_OUTPUT) {
            throw new Error('The gzip data repeat something that is not there, or are too large.');
        }
        // What is copied may reach into the copy itself.
        for (let index = start; index < start + length; index++) {
            output.push(output[index] ?? 0);
        }
    }
}

function copyStoredBlock(reader: BitReader, output: number[]): void {
    reader.align();
    const length = reader.byte() | (reader.byte() << 8);
    reader.byte();
    reader.byte();
    for (let count = 0; count < length; count++) {
        output.push(reader.byte());
    }
}

/** Where the packed data begin: behind the fixed part of the header and what a packer may have added. */
function findStart(data: Uint8Array): number {
    const flags = data[3] ?? 0;
    const skipText = (from: number) => {
        const end = data.indexOf(0, from);
        return end < 0 ? data.length : end + 1;
    };
    let position = 10;
    if (flags & 4) {
        position += 2 + ((data[position] ?? 0) | ((data[position + 1] ?? 0) << 8));
    }
    if (flags & 8) {
        position = skipText(position);
    }
    if (flags & 16) {
        position = skipText(position);
    }
    return flags & 2 ? position + 2 : position;
}

function isGzip(data: Uint8Array): boolean {
    return data[0] === 0x1f && data[1] === 0x8b;
}

/** Unpacks gzip data. Throws when they are damaged. */
export function gunzip(data: Uint8Array): Uint8Array {
    if (!isGzip(data)) {
        throw new Error('The data do not begin like gzip data.');
    }
    const reader = new BitReader(data, findStart(data));
    const output: number[] = [];
    let isLast = false;
    while (!isLast) {
        isLast = reader.bits(1) === 1;
        const kind = reader.bits(2);
        if (kind === 0) {
            copyStoredBlock(reader, output);
        } else if (kind === 1) {
            inflateBlock(reader, output, FIXED_LITERALS, FIXED_DISTANCES);
        } else if (kind === 2) {
            const {literals, distances} = readOwnCodes(reader);
            inflateBlock(reader, output, literals, distances);
        } else {
            throw new Error('The gzip data hold a block of an unknown kind.');
        }
    }
    return Uint8Array.from(output);
}

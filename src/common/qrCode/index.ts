import {buildCodewords} from './codewords';

/** True where the code is dark, row by row. */
export type QRModules = boolean[][];

type Mask = (x: number, y: number) => boolean;

/** Patterns laid over the data, so that no part of the picture is plain. The reader learns which one it is. */
const MASKS: readonly Mask[] = [
    (x, y) => (x + y) % 2 === 0,
    (_x, y) => y % 2 === 0,
    (x) => x % 3 === 0,
    (x, y) => (x + y) % 3 === 0,
    (x, y) => (Math.floor(x / 3) + Math.floor(y / 2)) % 2 === 0,
    (x, y) => ((x * y) % 2) + ((x * y) % 3) === 0,
    (x, y) => (((x * y) % 2) + ((x * y) % 3)) % 2 === 0,
    (x, y) => (((x + y) % 2) + ((x * y) % 3)) % 2 === 0,
];

/** Remainder of a division of polynomials with coefficients 0 and 1. */
function divide(value: number, length: number, divisor: number): number {
    let remainder = value;
    for (let bit = 0; bit < length; bit++) {
        remainder = (remainder << 1) ^ ((remainder >>> (length - 1)) * divisor);
    }
    return remainder;
}

class Drawing {
    readonly width: number;
    readonly modules: QRModules;
    /** What is neither data nor masked. */
    private readonly isFixed: boolean[][];

    constructor(private readonly size: number) {
        this.width = size * 4 + 17;
        this.modules = Array.from({length: this.width}, () => Array.from({length: this.width}, () => false));
        this.isFixed = this.modules.map((row) => [...row]);
        this.drawTiming();
        this.drawFinders();
        this.drawAlignments();
        this.drawSize();
    }

    private fix(x: number, y: number, isDark: boolean): void {
        const row = this.modules[y];
        const fixedRow = this.isFixed[y];
        if (row && fixedRow && x >= 0 && x < this.width) {
            row[x] = isDark;
            fixedRow[x] = true;
        }
    }

    /** Rings around a point: dark where the distance from it is listed. */
    private drawRings(centerX: number, centerY: number, radius: number, darkDistances: readonly number[]): void {
        for (let dy = -radius; dy <= radius; dy++) {
            for (let dx = -radius; dx <= radius; dx++) {
                this.fix(centerX + dx, centerY + dy, darkDistances.includes(Math.max(Math.abs(dx), Math.abs(dy))));
            }
        }
    }

    private drawTiming(): void {
        for (let position = 0; position < this.width; position++) {
            this.fix(6, position, position % 2 === 0);
            this.fix(position, 6, position % 2 === 0);
        }
    }

    private drawFinders(): void {
        const far = this.width - 4;
        for (const [x, y] of [[3, 3] as const, [far, 3] as const, [3, far] as const]) {
            this.drawRings(x, y, 4, [0, 1, 3]);
        }
    }

    private drawAlignments(): void {
        if (this.size === 1) {
            return;
        }
        const last = this.width - 7;
        const positions = this.size < 7 ? [6, last] : [6, Math.ceil((last - 6) / 4) * 2 + 6, last];
        for (const x of positions) {
            for (const y of positions) {
                const isFinder = (x === 6 && y === 6) || (x === 6 && y === last) || (x === last && y === 6);
                if (!isFinder) {
                    this.drawRings(x, y, 2, [0, 2]);
                }
            }
        }
    }

    private drawSize(): void {
        if (this.size < 7) {
            return;
        }
        const bits = (this.size << 12) | divide(this.size, 12, 0x1f25);
        for (let bit = 0; bit < 18; bit++) {
            const isDark = ((bits >>> bit) & 1) === 1;
            const far = this.width - 11 + (bit % 3);
            const near = Math.floor(bit / 3);
            this.fix(far, near, isDark);
            this.fix(near, far, isDark);
        }
    }

    drawFormat(mask: number): void {
        // The two bits above the mask's number stand for the share of bytes that mend errors; 0 is ours.
        const bits = ((mask << 10) | divide(mask, 10, 0x537)) ^ 0x5412;
        const isDark = (bit: number) => ((bits >>> bit) & 1) === 1;
        for (let bit = 0; bit < 15; bit++) {
            // Around the first corner, where the timing lines are left out ...
            if (bit < 8) {
                this.fix(8, bit < 6 ? bit : bit + 1, isDark(bit));
            } else {
                this.fix(bit === 8 ? 7 : 14 - bit, 8, isDark(bit));
            }
            // ... and once more beside the other two.
            if (bit < 8) {
                this.fix(this.width - 1 - bit, 8, isDark(bit));
            } else {
                this.fix(8, this.width - 15 + bit, isDark(bit));
            }
        }
        this.fix(8, this.width - 8, true);
    }

    /** In columns of two from the right, up and down in turn. */
    drawData(codewords: readonly number[]): void {
        let bit = 0;
        for (let right = this.width - 1; right >= 1; right -= 2) {
            const column = right <= 6 ? right - 1 : right;
            const isUpwards = ((column + 1) & 2) === 0;
            for (let step = 0; step < this.width; step++) {
                const y = isUpwards ? this.width - 1 - step : step;
                for (const x of [column, column - 1]) {
                    const row = this.modules[y];
                    if (row && !this.isFixed[y]?.[x]) {
                        row[x] = (((codewords[bit >>> 3] ?? 0) >>> (7 - (bit & 7))) & 1) === 1;
                        bit++;
                    }
                }
            }
        }
    }

    withMask(mask: Mask): QRModules {
        return this.modules.map((row, y) => row.map((isDark, x) => (this.isFixed[y]?.[x] ? isDark : isDark !== mask(x, y))));
    }
}

/** How hard a picture is to read: long runs of one colour, and too much of one. */
function rate(modules: QRModules): number {
    const columns = modules.map((_, x) => modules.map((row) => row[x] ?? false));
    let penalty = 0;
    for (const line of [...modules, ...columns]) {
        for (const run of line
            .map((isDark) => (isDark ? '1' : '0'))
            .join('')
            .match(/0{5,}|1{5,}/g) ?? []) {
            penalty += run.length - 2;
        }
    }
    const darkShare = modules.flat().filter(Boolean).length / modules.length ** 2;
    return penalty + Math.floor(Math.abs(darkShare - 0.5) * 20) * 10;
}

/** The QR code of a text, such as an address. */
export function buildQRCode(text: string): QRModules {
    const {size, codewords} = buildCodewords(text);
    const pictures = MASKS.map((mask, number) => {
        const drawing = new Drawing(size);
        drawing.drawFormat(number);
        drawing.drawData(codewords);
        return drawing.withMask(mask);
    });
    return pictures.reduce((best, picture) => (rate(picture) < rate(best) ? picture : best));
}

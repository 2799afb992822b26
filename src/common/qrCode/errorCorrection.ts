// Reed-Solomon codes over the field of 256 elements that QR codes use.

const FIELD_POLYNOMIAL = 0x11d;

function multiply(left: number, right: number): number {
    let product = 0;
    for (let bit = 7; bit >= 0; bit--) {
        product = (product << 1) ^ ((product >>> 7) * FIELD_POLYNOMIAL);
        product ^= ((right >>> bit) & 1) * left;
    }
    return product;
}

/** The polynomial by which the data are divided, without its highest coefficient, which is 1. */
function buildDivisor(degree: number): number[] {
    const divisor: number[] = Array.from({length: degree}, (_, index) => (index === degree - 1 ? 1 : 0));
    let root = 1;
    for (let round = 0; round < degree; round++) {
        for (let index = 0; index < degree; index++) {
            divisor[index] = multiply(divisor[index] ?? 0, root) ^ (divisor[index + 1] ?? 0);
        }
        root = multiply(root, 2);
    }
    return divisor;
}

/** The bytes that let a reader mend the data when part of the picture is dirty. */
export function buildErrorCorrection(data: readonly number[], length: number): number[] {
    const divisor = buildDivisor(length);
    let remainder: number[] = Array.from({length}, () => 0);
    for (const byte of data) {
        const factor = byte ^ (remainder[0] ?? 0);
        remainder = divisor.map((coefficient, index) => (remainder[index + 1] ?? 0) ^ multiply(coefficient, factor));
    }
    return remainder;
}

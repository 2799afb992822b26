/** Stands for a value of which not even the length is told. It reads the same as HTML. */
export const MASK_PLACEHOLDER = '***';

const MASK_CHARACTER = 'X';

const DATE = /^\d{4}-\d{2}-\d{2}(?:[ T]\d{2}:\d{2}(?::\d{2}(?:\.\d+)?)?(?:Z|[+-]\d{2}:?\d{2})?)?$/;

export const isDateValue = (text: string): boolean => DATE.test(text);

/** As "2026-01-31", which every reader of a date or a time takes. */
export const getCurrentDate = (): string => new Date().toISOString().slice(0, 10);

/** Another number of the same sign, nearer to zero: a place stays on the map, and nothing stays nothing. */
export function randomizeAmount(amount: number): number {
    const decimals = String(amount).split('.')[1]?.length ?? 0;
    const units = Math.abs(amount) * 10 ** decimals;
    if (!(units > 1) || !Number.isFinite(units)) {
        return 0;
    }
    const randomUnits = 1 + Math.floor(Math.random() * (Math.round(units) - 1));
    return (Math.sign(amount) * randomUnits) / 10 ** decimals;
}

/** "X" for every character of a text. A number gets other digits, so that it is still a number. */
export function maskValuePreservingLength(value: unknown): unknown {
    if (typeof value === 'string') {
        return value === MASK_PLACEHOLDER ? value : MASK_CHARACTER.repeat(value.length);
    }
    if (typeof value === 'number') {
        return Number(String(value).replace(/\d/g, () => String(1 + Math.floor(Math.random() * 9))));
    }
    return value === null || value === undefined ? value : MASK_PLACEHOLDER;
}

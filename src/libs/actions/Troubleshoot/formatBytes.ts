/**
 * Turns a byte count into text in steps of 1024, without trailing zeros.
 */
const UNITS = ['Bytes', 'KiB', 'MiB', 'GiB'] as const;

/** 1536 bytes are "1.5 KiB". */
export function formatBytes(bytes: number, decimals = 2): string {
    if (!Number(bytes)) {
        return '0 Bytes';
    }
    // Held within the list: 0.5 stays in Bytes, and 1024 ** 4 becomes "1024 GiB".
    const unit = Math.min(Math.max(Math.floor(Math.log(bytes) / Math.log(1024)), 0), UNITS.length - 1);
    return `${Number((bytes / 1024 ** unit).toFixed(Math.max(decimals, 0)))} ${UNITS[unit]}`;
}

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const BASE = 62n;
const WIDTH = 11;

/** The short form of a report's ID that titles and accounting systems show: "R000000001Cv". An ID has more digits than a number keeps. */
export function getBase62ReportID(reportID: string | number = ''): string {
    let digits = '';
    for (let rest = /^\d+$/.test(String(reportID)) ? BigInt(reportID) : 0n; rest > 0n; rest /= BASE) {
        digits = DIGITS.charAt(Number(rest % BASE)) + digits;
    }
    return `R${digits.padStart(WIDTH, '0')}`;
}

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const WIDTH = 11;

/** The short form of a report's ID that titles and accounting systems show: "R000000001Cv". */
export function getBase62ReportID(reportID: number): string {
    let digits = '';
    for (let rest = Number.isFinite(reportID) ? reportID : 0; rest > 0; rest = Math.floor(rest / DIGITS.length)) {
        digits = DIGITS.charAt(rest % DIGITS.length) + digits;
    }
    return `R${digits.padStart(WIDTH, '0')}`;
}

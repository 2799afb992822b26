/** Seconds as 0:07, 12:30 or 1:02:03. */
export function formatDuration(duration: number): string {
    const seconds = Math.round(duration);
    const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60];
    // 3723 gives [1, 2, 3]; only the first part stays unpadded, so the result is 1:02:03.
    const [first, ...rest] = [...(hours > 0 ? [hours] : []), minutes, seconds % 60];
    return [first, ...rest.map((part) => String(part).padStart(2, '0'))].join(':');
}

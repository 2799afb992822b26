/** Characters at the end that always show: an extension and a little of the name. */
const END_LENGTH = 10;

/** As much of a text as has room, with its beginning and its end. */
export function cutInMiddle(text: string, room: number, getWidth: (text: string) => number): string {
    if (getWidth(text) <= room) {
        return text;
    }
    const end = text.slice(-END_LENGTH);
    const cutAt = (length: number) => `${text.slice(0, length).trimEnd()}…${end}`;
    let fitting = 0;
    let tooLong = Math.max(1, text.length - END_LENGTH);
    while (tooLong - fitting > 1) {
        const middle = Math.floor((fitting + tooLong) / 2);
        if (getWidth(cutAt(middle)) <= room) {
            fitting = middle;
        } else {
            tooLong = middle;
        }
    }
    return cutAt(fitting);
}

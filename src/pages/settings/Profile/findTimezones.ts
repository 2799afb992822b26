const toWords = (text: string) => text.toLowerCase().match(/[a-z0-9]+/g) ?? [];

/** The zones in whose name every typed word occurs: people type "new york" for "America/New_York". */
export function findTimezones(zones: readonly string[], typed: string): readonly string[] {
    const words = toWords(typed);
    return zones.filter((zone) => {
        const name = toWords(zone).join(' ');
        return words.every((word) => name.includes(word));
    });
}

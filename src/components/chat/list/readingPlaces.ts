/** Where somebody was reading: the topmost row, and how far its upper edge lay below that of the list. */
export type ReadingPlace = {reportActionID: string; top: number};

const MAX_PLACES = 100;

/** By the key of the route. Going back leads to the same route, and opening the chat anew to another. */
const places = new Map<string, ReadingPlace>();

/** A chat under several others isn't drawn any more, and comes back to its place. Without one it opens as on a first visit. */
export function saveReadingPlace(routeKey: string, place: ReadingPlace | undefined): void {
    places.delete(routeKey);
    if (place) {
        places.set(routeKey, place);
    }
    const [oldestKey] = places.keys();
    if (oldestKey !== undefined && places.size > MAX_PLACES) {
        places.delete(oldestKey);
    }
}

export function takeReadingPlace(routeKey: string | undefined): ReadingPlace | undefined {
    const place = places.get(routeKey ?? '');
    places.delete(routeKey ?? '');
    return place;
}

/** As long as systems wait for the second press of a double one. */
export const DOUBLE_PRESS_MS = 500;

/** Nobody answers sooner to what they see. */
const REACTION_MS = 250;

/** Whoever still presses when something has been there for so long has seen it. No button stays dead under an impatient finger. */
const SEEN_MS = 1000;

/** A finger that presses is lifted sooner. */
const LONGEST_PRESS_MS = 1000;

export type Press = {
    /** When the finger or the key went down, on the clock of `performance.now()`. */
    at: number;
    /** The key, or where the finger or the pointer came down. */
    place: string | {x: number; y: number};
    /** How far a second press may land from the first one and still be taken for the same. */
    reach?: number;
    /** The key is being held, and this is not its first report. */
    isHeld?: boolean;
    /** On the arrow that leads back. Whoever presses it twice wants to go back twice. */
    isWayBack?: boolean;
};

/** Calls back once what has just changed is drawn, which a slow device may do long after. The second frame begins when the first one is done. */
export function whenDrawn(callback: () => void): void {
    requestAnimationFrame(() => requestAnimationFrame(callback));
}

let changedAt = Number.NEGATIVE_INFINITY;
/** When that was drawn. */
let drawnAt = Number.NEGATIVE_INFINITY;
let isShownAgain = false;
let last: (Press & {isStray: boolean; isRepeat: boolean}) | undefined;
let hasChangedSince = false;

/**
 * Something else lies in front now: a page, a dialog, a sheet or a menu has come or begins to leave, or a step has followed another.
 *
 * @param isKnown a question that the person has answered before, with the same button. They need only see it to go on.
 */
export function noteSceneChange(isKnown = false): void {
    const at = performance.now();
    changedAt = at;
    drawnAt = Number.POSITIVE_INFINITY;
    isShownAgain = isKnown;
    hasChangedSince = true;
    whenDrawn(() => {
        if (changedAt === at) {
            drawnAt = performance.now();
        }
    });
}

/** Whether what came last has been there for so long that a press can be meant for it. */
function couldBeSeen(at: number, previousAt: number): boolean {
    if (isShownAgain) {
        return at - drawnAt >= REACTION_MS;
    }
    return at - Math.max(previousAt, drawnAt) >= DOUBLE_PRESS_MS || at - drawnAt >= SEEN_MS;
}

function isSamePlace(press: Press, {place}: Press): boolean {
    if (typeof press.place === 'string' || typeof place === 'string') {
        return press.place === place;
    }
    return Math.hypot(press.place.x - place.x, press.place.y - place.y) <= (press.reach ?? 0);
}

/**
 * Whether a press was meant for what was there before: it repeats the last one at the same place, something has come or gone since that one,
 * and nobody can have seen it yet. Asked once for each press, in their order.
 */
export function isStrayPress(press: Press): boolean {
    const previous = last && isSamePlace(press, last) && !(press.isWayBack && last.isWayBack) ? last : undefined;
    const isStray =
        !!previous &&
        // Whoever goes on and on pressing still means what was there at first.
        (previous.isStray || previous.at <= changedAt) &&
        (!!press.isHeld || !couldBeSeen(press.at, previous.at));
    last = {...press, isStray, isRepeat: !!previous && press.at - previous.at < DOUBLE_PRESS_MS};
    hasChangedSince = false;
    return isStray;
}

/** Whether the answer to the first half of a double press has come while the finger was still down for the second. Asked before that one counts. */
export function isOvertaken(): boolean {
    if (!last?.isRepeat || !hasChangedSince) {
        return false;
    }
    last.isStray = true;
    return true;
}

/**
 * Whether the press that is being answered began before somebody could see what had changed on the control itself. Unlike a new page, which
 * a press has brought, such a change may come at any time, so it needs no press before this one.
 *
 * @param changeDrawnAt when the control's last change was drawn
 */
export function isUnseenPress(changeDrawnAt: number): boolean {
    const now = performance.now();
    // Screen readers press without a finger or a key.
    const at = last && now - last.at < LONGEST_PRESS_MS ? last.at : now;
    return at - changeDrawnAt < DOUBLE_PRESS_MS;
}

import {CONST} from '@/CONST';
import {StyleVariables} from '@/styles';
import {isOvertaken, isStrayPress} from './rule';

export {DOUBLE_PRESS_MS, isUnseenPress, noteSceneChange, whenDrawn} from './rule';

/** A hand that rests on a mouse hardly moves it. */
const MOUSE_REACH = 12;
const PRESSING_KEYS: ReadonlySet<string> = new Set(['Enter', ' ']);
const MODIFIERS: ReadonlySet<string> = new Set(['Shift', 'Control', 'Alt', 'Meta']);
/** All that one press is made of, for whoever listens to some of it. Moving stays: a finger that comes down may want to scroll. */
const PARTS = ['pointerdown', 'pointerup', 'mousedown', 'mouseup', 'touchstart', 'touchmove', 'touchend', 'click', 'dblclick'] as const;
/** What the browser would do by itself: move the focus, follow a link, tick a box. */
const WITH_DEFAULT: ReadonlySet<string> = new Set(['mousedown', 'click', 'keydown', 'keypress', 'keyup']);

function swallow(event: Event): void {
    event.stopImmediatePropagation();
    if (WITH_DEFAULT.has(event.type) && event.cancelable) {
        event.preventDefault();
    }
}

/** The window hears of every press first, and keeps to itself those that were meant for what was there before. */
export function watchPresses(): void {
    let isPointerStray = false;
    let isPointerLast = false;
    let strayKey: string | undefined;
    let keyDownTarget: EventTarget | null = null;

    const onPointer = (event: MouseEvent | TouchEvent) => {
        // What a script presses, such as a link that downloads a file, is no person's doing.
        if (!event.isTrusted) {
            return;
        }
        if (event instanceof PointerEvent && event.type === 'pointerdown' && event.isPrimary) {
            const {timeStamp, clientX, clientY, pointerType, target} = event;
            isPointerLast = true;
            isPointerStray = isStrayPress({
                at: timeStamp,
                place: {x: clientX, y: clientY},
                reach: pointerType === 'mouse' ? MOUSE_REACH : StyleVariables.touchTargetSize,
                isWayBack: target instanceof Element && !!target.closest(`#${CONST.BACK_BUTTON_NATIVE_ID}`),
            });
        }
        // A click without a pointer comes from a key or from a screen reader.
        if (event.type === 'click' && event.detail === 0) {
            return;
        }
        // Whoever has heard it begin hears it end, only that it doesn't count.
        isPointerStray ||= event.type === 'click' && isOvertaken();
        if (isPointerStray) {
            swallow(event);
        }
    };
    const onKey = (event: KeyboardEvent) => {
        const {type, key, isTrusted, repeat, timeStamp, isComposing} = event;
        if (type === 'keydown') {
            keyDownTarget = event.target;
        }
        if (!isTrusted || isComposing || MODIFIERS.has(key)) {
            return;
        }
        if (type === 'keydown') {
            isPointerLast = false;
            const isStray = isStrayPress({at: timeStamp, place: `key ${key}`, isHeld: repeat});
            strayKey = isStray && PRESSING_KEYS.has(key) ? key : undefined;
        }
        if (key === strayKey) {
            swallow(event);
        }
    };
    // A dialog that closes as the key goes down gives the focus back. The browser would press what gets it with the same key.
    const onKeyPress = (event: KeyboardEvent) => {
        if (event.isTrusted && event.key === 'Enter' && event.target !== keyDownTarget) {
            swallow(event);
        }
    };

    for (const part of PARTS) {
        window.addEventListener(part, onPointer, {capture: true});
    }
    const onInput = ({timeStamp, isTrusted}: Event) => {
        // Whoever has filled something in has seen the page. After a press it may be the app that writes, such as the emoji that was chosen.
        if (isTrusted && !isPointerLast) {
            isStrayPress({at: timeStamp, place: 'field'});
        }
    };
    window.addEventListener('input', onInput, {capture: true});
    window.addEventListener('keydown', onKey, {capture: true});
    window.addEventListener('keyup', onKey, {capture: true});
    window.addEventListener('keypress', onKeyPress, {capture: true});
}

/** The window has kept it away already. */
export const isStrayTouch = (): boolean => false;
export const isOvertakenTouch = (): boolean => false;

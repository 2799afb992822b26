/** A finger's click arrives a little after the finger has gone. */
const UNTIL_CLICK_MS = 100;

/** The browser only takes a press for a click when the finger goes up where it came down. So what slides in under it waits until then. */
export function holdStillWhilePressed({target}: {target: EventTarget}): void {
    if (!(target instanceof Element) || !document.getAnimations) {
        return;
    }
    const moving = document.getAnimations().filter(({playState, effect}) => {
        const element = effect instanceof KeyframeEffect ? effect.target : null;
        return playState === 'running' && !!element?.contains(target);
    });
    if (moving.length === 0) {
        return;
    }
    for (const animation of moving) {
        animation.pause();
    }
    const goOn = () => {
        removeEventListener('pointerup', goOn);
        removeEventListener('pointercancel', goOn);
        setTimeout(() => {
            for (const animation of moving) {
                // One that has been replaced meanwhile must not begin anew.
                if (animation.playState === 'paused') {
                    animation.play();
                }
            }
        }, UNTIL_CLICK_MS);
    };
    addEventListener('pointerup', goOn);
    addEventListener('pointercancel', goOn);
}

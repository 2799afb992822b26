const CHANNEL = 'bankSession';

/** Banks refuse to be drawn inside the page of another site. */
export const opensInWindow = true;

/** Hears that the last page of a bank's sign-in has opened in another window. A closed window would say less: it can look closed while somebody still signs in. */
export function watchSessionEnd(onEnd: () => void): () => void {
    const channel = new BroadcastChannel(CHANNEL);
    channel.addEventListener('message', onEnd);
    return () => channel.close();
}

/** For that last page. */
export function tellSessionEnd(): void {
    const channel = new BroadcastChannel(CHANNEL);
    channel.postMessage('ended');
    channel.close();
}

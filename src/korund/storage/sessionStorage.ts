import type {WindowStorage} from './types';

/** Texts of this window, beside whatever else the site keeps there. */
export function createSessionStorage(name: string): Omit<WindowStorage, 'longTexts'> {
    const prefix = `${name}/`;
    return {
        readAll() {
            try {
                const names = Object.keys(sessionStorage).filter((key) => key.startsWith(prefix));
                return new Map(names.map((key) => [key.slice(prefix.length), sessionStorage.getItem(key) ?? '']));
            } catch {
                // Strict settings forbid even to look.
                return new Map();
            }
        },
        write(key, text) {
            if (text === null) {
                sessionStorage.removeItem(prefix + key);
            } else {
                sessionStorage.setItem(prefix + key, text);
            }
        },
    };
}

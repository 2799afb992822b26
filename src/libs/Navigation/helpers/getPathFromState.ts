import {getPathFromState as buildPath} from '@react-navigation/core';
import {config} from '../linkingConfig/config';
import type {ReadableState} from './state';

type Screens = Readonly<Record<string, object | string | undefined>>;

/** Names that a route hands to a navigator which isn't drawn yet. */
function addNamesOfParams(params: unknown, names: Set<string>): void {
    if (typeof params !== 'object' || params === null) {
        return;
    }
    if ('screen' in params && typeof params.screen === 'string') {
        names.add(params.screen);
    }
    if ('state' in params) {
        addNames(params.state, names);
    }
    if ('params' in params) {
        addNamesOfParams(params.params, names);
    }
}

function addNames(state: unknown, names: Set<string>): void {
    if (typeof state !== 'object' || state === null || !('routes' in state) || !Array.isArray(state.routes)) {
        return;
    }
    for (const route of state.routes as ReadableState['routes']) {
        names.add(route.name);
        addNames(route.state, names);
        addNamesOfParams(route.params, names);
    }
}

function pick(screens: Screens, names: ReadonlySet<string>): Screens {
    const picked: Record<string, object | string | undefined> = {};
    for (const name of names) {
        const screen = Object.hasOwn(screens, name) ? screens[name] : undefined;
        if (screen) {
            const inner = typeof screen === 'object' && 'screens' in screen ? (screen.screens as Screens | undefined) : undefined;
            picked[name] = inner ? {...(screen as object), screens: pick(inner, names)} : screen;
        }
    }
    return picked;
}

/** The library prepares all that it is given. It gets the few screens that the state names, so that the start doesn't wait for hundreds. */
export function getPathFromState(state: Parameters<typeof buildPath>[0]): string {
    const names = new Set<string>();
    addNames(state, names);
    return buildPath(state, {...config, screens: pick(config.screens, names)});
}

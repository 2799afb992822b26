import type {ReadableState} from './state';

/** The same object when nothing in it changes: a navigator opens its page anew when its parameters are others. */
function renameIn(params: object, reportID: string, newID: string): object {
    const changes = Object.entries(params).flatMap(([name, value]: [string, unknown]) => {
        // What a navigator that is not mounted yet will show lies deeper.
        const isNested = name === 'params' && typeof value === 'object' && value !== null;
        const renamed = isNested ? renameIn(value, reportID, newID) : typeof value === 'string' ? value.replaceAll(reportID, newID) : value;
        return renamed === value ? [] : [[name, renamed]];
    });
    return changes.length > 0 ? {...params, ...Object.fromEntries(changes)} : params;
}

/** The same pages, with one report in the place of another, also where the address to go back to names it. */
export function replaceReportInState(state: ReadableState, reportID: string, newID: string): ReadableState {
    const routes = state.routes.map((route) => ({
        ...route,
        ...(route.path && {path: route.path.replaceAll(reportID, newID)}),
        ...(route.state ? {state: replaceReportInState(route.state, reportID, newID)} : route.params && {params: renameIn(route.params, reportID, newID)}),
    }));
    return {...state, routes};
}

import type {LinkingConfig} from '../linkingConfig/config';

type PathNode = {path?: string; alias?: string[]; screens?: Screens};
type Screens = Record<string, PathNode>;

const partsOfPatterns = new Map<string, string[]>();

function getParts(pattern: string): string[] {
    const parts = partsOfPatterns.get(pattern) ?? pattern.split('/').filter(Boolean);
    partsOfPatterns.set(pattern, parts);
    return parts;
}

/** Says yes when in doubt: the parser has the last word. */
function mayFit(pattern: string, segments: readonly string[], mayGoOn: boolean): boolean {
    const parts = getParts(pattern);
    for (const [index, part] of parts.entries()) {
        const segment = segments[index];
        if (part === '*' || part.endsWith('?')) {
            return true;
        }
        if (segment === undefined || !(part === segment || part.startsWith(':') || segment.includes('%'))) {
            return false;
        }
    }
    return mayGoOn || parts.length === segments.length;
}

function selectScreens(screens: Screens, segments: readonly string[]): Screens {
    const selected: Screens = {};
    for (const [name, node] of Object.entries(screens)) {
        const fits = (pattern: string) => mayFit(pattern, segments, !!node.screens);
        if ((node.path !== undefined && fits(node.path)) || node.alias?.some(fits)) {
            selected[name] = node;
            continue;
        }
        const inner = node.screens && selectScreens(node.screens, segments);
        if (inner && Object.keys(inner).length > 0) {
            selected[name] = {...node, screens: inner};
        }
    }
    return selected;
}

/**
 * The few routes that a path can mean. The parser prepares a pattern for each route that it is given, and for all of them that takes
 * longer than drawing the first screen.
 */
export function selectRoutes(path: string, config: LinkingConfig): LinkingConfig {
    const segments = path.replace(/\?.*$/, '').split('/').filter(Boolean);
    // The app's configuration gives each screen as an object.
    return {...config, screens: selectScreens(config.screens as Screens, segments)};
}

import {SHARED_ROUTE_PARAMS} from '@/ROUTES';
import {config} from './config';

type TreeNode = string | {path?: string; exact?: boolean; screens?: Record<string, TreeNode | undefined>};
type NormalizedConfig = {readonly pattern: string};

function collectPatterns(screens: Record<string, TreeNode | undefined>, parentPath: string, patterns: Record<string, NormalizedConfig>): void {
    for (const [name, node] of Object.entries(screens)) {
        const {path, exact, screens: children} = typeof node === 'string' ? {path: node} : (node ?? {});
        const pattern = exact ? (path ?? '') : [parentPath, path].filter(Boolean).join('/');
        if (path !== undefined) {
            patterns[name] = {pattern};
        }
        if (children) {
            collectPatterns(children, pattern, patterns);
        }
    }
}

/** The whole path pattern of each screen, by the screen's name. */
export const normalizedConfigs: Readonly<Partial<Record<string, NormalizedConfig>>> = (() => {
    const patterns: Record<string, NormalizedConfig> = Object.create(null);
    collectPatterns(config.screens, '', patterns);
    return patterns;
})();

/** What a parameter may look like, as in ":reportActionID(\d+)?", is no part of its name. */
const PARAMETER_EXPRESSION = /(:\w+)\([^/]*\)/g;
const PARAMETER_NAME = /[:?&](\w+)(?=[/=?&]|$)/g;

/** The names of the parameters that a screen takes from its path. */
export function getParamsFromRoute(screenName: string, shouldIncludeShared = false): string[] {
    const pattern = normalizedConfigs[screenName]?.pattern;
    if (!pattern) {
        return [];
    }
    const names = Array.from(pattern.replace(PARAMETER_EXPRESSION, '$1').matchAll(PARAMETER_NAME), ([, name = '']) => name);
    return shouldIncludeShared ? [...new Set([...names, ...(SHARED_ROUTE_PARAMS[screenName] ?? [])])] : names;
}

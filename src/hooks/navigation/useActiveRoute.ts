import {useState} from 'react';
import {Navigation} from '@/libs/Navigation';

/**
 * The path of the report in the right-hand panel, as it was when the caller first asked: pages opened from there return to it.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useActiveRoute(): {getReportRHPActiveRoute: () => string} {
    const [reader] = useState(() => {
        let route = '';
        return {
            getReportRHPActiveRoute: () => {
                route ||= Navigation.getReportRHPActiveRoute();
                return route;
            },
        };
    });
    return reader;
}

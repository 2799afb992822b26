import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Device, World} from './scene';

const {EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE} = CONST.REPORT.ACTIONS.TYPE;

/** Everybody knows which reports are in the books, and the history of each says the same. */
export function auditExports(world: World, devices: Device[]): string[] {
    const {store} = world.server.services;
    return devices.flatMap(({accountID, app, actions: {rules}}) =>
        Object.values(app.Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).flatMap((report) => {
            const saved = store.getReport(report.reportID);
            if (saved?.type !== CONST.REPORT.TYPE.EXPENSE) {
                return [];
            }
            const isInBooks = !!saved.isExportedToIntegration;
            const history = store.actions.listNamed(report.reportID, EXPORTED_TO_INTEGRATION, INTEGRATIONS_MESSAGE);
            const own = Object.values(app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, report.reportID)) ?? {});
            const told = {'on this device': rules.hasReachedBooks(own, report), 'by its history': rules.isExported(history)};
            return Object.entries(told).flatMap(([where, isExported]) =>
                isExported === isInBooks ? [] : [`device of ${accountID}: report ${report.reportID} is ${isExported ? '' : 'not '}exported ${where}`],
            );
        }),
    );
}

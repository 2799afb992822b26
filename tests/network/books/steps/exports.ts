/*
 * Exports reports to an accounting system, has such an export refused, or marks reports as
 * exported by hand. The steps share exported, which finds the first report for which the device's
 * rules offer the named option and returns a function that acts on it, or undefined.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report} from '@/types';
import type {Scene, Step} from '../scene';

const {EXPORT_OPTIONS, PRIMARY_ACTIONS} = CONST.REPORT;

const SYSTEM = CONST.POLICY.CONNECTIONS.NAME.XERO;

/** By the main button or the menu below it. */
const exported =
    (name: string, act: (scene: Scene, report: Report) => unknown): Step =>
    (scene) => {
        const {getReportPrimaryAction, getSecondaryExportReportActions} = scene.device.actions.rules;
        const readPolicy = ({policyID = ''}: Report) => scene.device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID));
        // Just the export itself can be the main button. Marking as exported is found through the
        // secondary actions alone.
        const isMainButton = (report: Report) =>
            name === EXPORT_OPTIONS.EXPORT_TO_INTEGRATION && getReportPrimaryAction({report}) === PRIMARY_ACTIONS.EXPORT_TO_ACCOUNTING;
        const report = scene.reports.find((one) => isMainButton(one) || getSecondaryExportReportActions(one, readPolicy(one)).includes(name));
        return report && (() => act(scene, report));
    };

/** While the workspace keeps its books in an accounting system. */
export const exportSteps: Record<string, Step> = {
    export: exported(EXPORT_OPTIONS.EXPORT_TO_INTEGRATION, ({device}, {reportID}) => device.actions.exportToIntegration(reportID, SYSTEM)),
    'export in vain': exported(EXPORT_OPTIONS.EXPORT_TO_INTEGRATION, ({device, world}, {reportID}) => {
        // Ordered before the export is sent, so that the refusal is already waiting when the
        // request arrives.
        world.server.services.troubles.order(SYSTEM, 'refusedExport', 1);
        device.actions.exportToIntegration(reportID, SYSTEM);
    }),
    'mark as exported': exported(EXPORT_OPTIONS.MARK_AS_EXPORTED, ({device}, {reportID}) => device.actions.markAsManuallyExported(reportID, SYSTEM)),
};

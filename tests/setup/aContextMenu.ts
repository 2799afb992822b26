/*
 * Builds a complete menu handle whose methods do nothing, with new mocks at each call. The given
 * members are spread last, so they replace the defaults.
 */
import type {ContextMenuHandle} from '@/libs/ui/ReportActionContextMenu';

/** Stands in for the mounted menu, in `contextMenuRef`. */
export function aContextMenu(members: Partial<ContextMenuHandle> = {}): ContextMenuHandle {
    return {
        instanceIDRef: {current: ''},
        isContextMenuOpening: false,
        showContextMenu: jest.fn(),
        hideContextMenu: jest.fn(),
        isActiveReportAction: () => false,
        clearActiveReportAction: jest.fn(),
        showDeleteModal: jest.fn(),
        hideDeleteModal: jest.fn(),
        ...members,
    };
}

import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Navigation} from '@/libs/Navigation';
import type {MoreAction} from '@/pages/frames/TablePage';
import {toNotice} from './toNotice';

type Sheet = {
    /** Absent where nobody may add entries. */
    importRoute?: string;
    /** Absent while there is nothing to download. */
    download?: (onFailed: () => void) => void;
};

/** The entries of a table's menu that move it to a spreadsheet and back. Both need a connection, and say so. */
export function useSheetActions(): (sheet: Sheet) => MoreAction[] {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {isOffline} = useNetwork();
    const tell = (title: string, prompt: string) => void showConfirmModal(toNotice(translate, title, prompt));
    const runOnline = useStableCallback((act: () => void) =>
        isOffline ? tell(translate('common.youAppearToBeOffline'), translate('workspace.sheets.needConnection')) : act(),
    );
    return ({importRoute, download}) => {
        const actions: MoreAction[] = [];
        if (importRoute) {
            const open = () => Navigation.navigate(importRoute);
            actions.push({text: translate('spreadsheet.importSpreadsheet'), icon: 'Table', onSelect: () => runOnline(open)});
        }
        if (download) {
            const onFailed = () => tell(translate('common.downloadFailedTitle'), translate('common.downloadFailedDescription'));
            actions.push({text: translate('spreadsheet.downloadCSV'), icon: 'Download', onSelect: () => runOnline(() => download(onFailed))});
        }
        return actions;
    };
}

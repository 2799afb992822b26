import {CONST} from '@/CONST';

type Subject = {action?: {actionName?: string} | null};

const nameSubject = ({action}: Subject) => (action?.actionName === CONST.REPORT.ACTIONS.TYPE.IOU ? 'expense' : 'message');

export const reportActionContextMenu = {
    copied: 'Copied!',
    copyKorundData: 'Copy Korund data',
    copyMessage: 'Copy message',
    deleteConfirmation: (subject: Subject) => `Are you sure you want to delete this ${nameSubject(subject)}?`,
    editAction: (subject: Subject) => `Edit ${nameSubject(subject)}`,
    menu: 'Menu',
    onlyVisible: 'Only visible to',
};

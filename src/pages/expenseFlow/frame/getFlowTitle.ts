/*
 * Maps the type of a flow to the translation key of its title, which the distance step also uses
 * for its button.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import type {IOUType} from '@/libs/actions/IOU';

const {TYPE} = CONST.IOU;

const TITLES: Partial<Record<IOUType, PlainTranslationKey>> = {
    [TYPE.PAY]: 'expenseEntry.paySomeone',
    [TYPE.SEND]: 'expenseEntry.paySomeone',
    [TYPE.SPLIT]: 'expenseEntry.splitExpense',
    [TYPE.INVOICE]: 'expenseEntry.sendInvoice',
    [TYPE.TRACK]: 'expenseEntry.trackExpense',
};

/** What the flow of this type is for. */
export function getFlowTitle(iouType: IOUType): PlainTranslationKey {
    // Types without an entry, such as SUBMIT or CREATE, get the general title.
    return TITLES[iouType] ?? 'iou.createExpense';
}

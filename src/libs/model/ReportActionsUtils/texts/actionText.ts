import {escapeText} from '@/common/htmlEntities';
import {getTextFromHtml} from '../relations/plainText';

/** One message in both forms. `text` may hold any character and never goes into markup as it is. */
export type ActionText = {text: string; html: string};

export function actionTextFromPlain(text: string): ActionText {
    return {text, html: escapeText(text)};
}

/** For markup in which every name is encoded already. */
export function actionTextFromHtml(html: string): ActionText {
    return {text: getTextFromHtml(html), html};
}

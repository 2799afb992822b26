/*
 * Gives the Chinese texts for opening, signing and uploading the Docusign authorisation form.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: '请上传已签署的表格。',
    openForm: '打开表格',
    subheader: 'Docusign 表格',
    uploadForm: '上传已签署的表格',
    whatToDo: '填写并签署表格。表格会在单独的页面中打开。完成后请返回此处上传。',
    whySigned: '银行需要一份已签署的授权表格',
};

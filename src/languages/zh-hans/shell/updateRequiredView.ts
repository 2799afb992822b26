/*
 * Simplified Chinese text for a version too old to reach the servers.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: '该更新了',
    body: '此版本的应用已无法连接我们的服务器。请获取最新版本，继续之前的操作。',
    update: '更新应用',
};

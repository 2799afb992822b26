/*
 * Simplified Chinese text for the product tour tooltips. Tooltip strings carry their own tooltip
 * element, with the emphasised words in bold, so a caller must render them as markup; tryItOut is
 * plain text with no wrapper.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>从<strong>这里</strong>开始！</tooltip>',
    saveSearchTooltip: '<tooltip><strong>在这里重命名已保存的搜索</strong>！</tooltip>',
    accountSwitcher: '<tooltip>在此访问你的<strong>Copilot 账户</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>扫描我们的测试收据</strong>来查看它是如何工作的！</tooltip>',
        manager: '<tooltip>选择我们的<strong>测试管理员</strong>来试用！</tooltip>',
        confirmation: '<tooltip>现在，<strong>提交你的报销</strong>，见证奇迹发生！</tooltip>',
        tryItOut: '试用一下',
    },
    outstandingFilter: '<tooltip>筛选<strong>需要批准</strong>的报销</tooltip>',
    scanTestDriveTooltip: '<tooltip>发送此收据以\n<strong>完成试用体验！</strong></tooltip>',
};

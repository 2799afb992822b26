/*
 * Texts for entering a distance expense by its stops, with route errors and the notice shown while
 * a map waits for a connection. Stop names and positions are inserted as passed.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: '添加停靠点',
    address: '地址',
    chooseARate: '选择工作区每英里或每公里的报销费率。',
    deleteWaypoint: '删除途经点',
    // With no stops the label is just the word for map; stops A and B give "A, B 的地图".
    mapOf: ({stops}) => (stops.length > 0 ? `${stops.join(', ')} 的地图` : '地图'),
    moved: ({name, place, count}) => `${name} 现在是第 ${place} 个停靠点，共 ${count} 个。`,
    moveHint: '长按并拖动停靠点以移动，或按住 Alt 键再按方向键。',
    // Renamed to shown so that the parameter does not shadow the exported constant distance.
    switchUnit: ({distance: shown}) => `${shown}。切换单位`,
    error: {
        atLeastTwoDifferentWaypoints: '请至少输入两个不同的地址。',
        duplicateWaypoints: '请移除重复的途经点。',
        invalidDistance: '请先输入有效的距离，然后继续。',
        routeFailed: '无法计算路线。请重试。',
        tooLong: '金额过大。请缩短距离。',
        selectSuggestedAddress: '请选择建议的地址，或使用您的当前位置。',
    },
    mapPending: {
        title: '等待生成地图',
        subtitle: '您恢复联网后将生成地图。',
        onlineSubtitle: '正在准备地图，请稍候。',
    },
    waypointDescription: {
        start: '起点',
        stop: '停靠点',
    },
};

/**
 * Wording for telling that a physical card is lost or damaged.
 */
export const reportCardLostOrDamaged = {
    screenTitle: 'Report card loss or damage',
    report: 'Report physical card loss or damage',
};

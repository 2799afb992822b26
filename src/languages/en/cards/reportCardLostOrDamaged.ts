export const reportCardLostOrDamaged = {
    cardDamaged: 'My card was damaged',
    cardLostOrStolen: 'My card was lost or stolen',
};

export const modal = {
    backdropLabel: 'Modal backdrop',
};

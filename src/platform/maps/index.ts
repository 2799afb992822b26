export type * from './types';

// Each of these is large, and comes only when a map needs it.

export const importTileMap = () => import('./TileMap');

/** Coarse: for continents. */
export const importCountries = () => import('./countries');

/** Finer, without borders: for a region. */
export const importCoasts = () => import('./coasts');

/*
 * Merges the texts of the workspace sections into one flat object.
 */
import * as accounting from './accounting';
import * as cards from './cards';
import * as coding from './coding';
import * as overview from './overview';
import * as people from './people';
import * as plan from './plan';
import * as rules from './rules';

/**
 * Export names become keys here; if two sections share a name, the later spread wins.
 */
export const workspace = {
    ...accounting,
    ...cards,
    ...coding,
    ...overview,
    ...people,
    ...plan,
    ...rules,
};

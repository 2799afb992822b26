/*
 * Turns positional arguments into objects whose keys are the parameter names of a route. A key has
 * to match the `:name` segment of each pattern it is used with, so renaming one here means
 * changing those patterns too. The variants with `backTo` take it last and optional.
 */
import type {PathValue} from './defineRoute';

/*
 * The argument lists that many routes share. `backTo` is the route that the page returns to.
 */
export const withBackTo = (backTo?: string) => ({backTo});

export const byPolicy = (policyID: PathValue) => ({policyID});
export const byPolicyWithBackTo = (policyID: PathValue, backTo?: string) => ({policyID, backTo});

/**
 * Used with patterns that hold `:reportID`, such as `r/:reportID/verify-account`.
 */
export const byReport = (reportID: PathValue) => ({reportID});
export const byReportWithBackTo = (reportID: PathValue, backTo?: string) => ({reportID, backTo});
/**
 * Differs from the report version only in the key, so the two can't be swapped in a pattern.
 */
export const byThreadWithBackTo = (threadReportID: PathValue, backTo?: string) => ({threadReportID, backTo});

export const byCard = (cardID: PathValue) => ({cardID});
export const byWorkspaceCardWithBackTo = (policyID: PathValue, cardID: PathValue, backTo?: string) => ({policyID, cardID, backTo});

export const byCategory = (policyID: PathValue, categoryName: PathValue) => ({policyID, categoryName});
export const byCategoryWithBackTo = (policyID: PathValue, categoryName: PathValue, backTo?: string) => ({policyID, categoryName, backTo});

/** A tag is found by the position of its list and its stored name. */
export const byTag = (policyID: PathValue, orderWeight: PathValue, tagName: PathValue) => ({policyID, orderWeight, tagName});
/**
 * `orderWeight` comes before the name, as in `byTag`.
 */
export const byTagWithBackTo = (policyID: PathValue, orderWeight: PathValue, tagName: PathValue, backTo?: string) => ({policyID, orderWeight, tagName, backTo});

export const byRate = (policyID: PathValue, rateID: PathValue) => ({policyID, rateID});
export const bySubRate = (policyID: PathValue, rateID: PathValue, subRateID: PathValue) => ({policyID, rateID, subRateID});

export const byDomain = (domainAccountID: PathValue) => ({domainAccountID});

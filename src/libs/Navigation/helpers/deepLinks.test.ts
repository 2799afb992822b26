/*
 * Checks, case by case, which paths are open without signing in, which report a link leads to and
 * when the administrators' room is asked for.
 */
import {getCurrentUrl} from '@/platform/launchURL';
import {getReportIDFromUrl, isPublicScreenRoute, shouldOpenOnAdminRoom} from './deepLinks';

jest.mock('@/platform/launchURL', () => ({getCurrentUrl: jest.fn(() => '')}));

// A parameter such as `abc` may hold only word characters, so `abc-def` fails, while hyphens in a
// fixed segment match as written.
test.each([
    ['', true],
    ['v/123/abc', true],
    ['sign-in-with-saml', true],
    ['v/123/abc-def', false],
    ['transition?x=1', false],
    ['/transition', false],
    ['r/1', false],
])('the path %j is open without signing in: %j', (path, isPublic) => {
    expect(isPublicScreenRoute(path)).toBe(isPublic);
});

test.each([
    ['exitTo=r/123', '123'],
    ['?email=a&exitTo=%2Fr%2F123', '123'],
    ['https://app.example/transition?exitTo=r/123', '123'],
    ['exitTo=settings', ''],
    ['email=a', ''],
])('the link %j leads to the report %j', (link, reportID) => {
    expect(getReportIDFromUrl(link)).toBe(reportID);
});

test.each([
    ['', false],
    ['https://app.example/?openOnAdminRoom=true', true],
    ['https://app.example/?openOnAdminRoom=1', false],
])('the page %j asks for the administrators’ room: %j', (url, isAsked) => {
    // Holds for one call only; after that the mock gives an empty address again.
    jest.mocked(getCurrentUrl).mockReturnValueOnce(url);
    expect(shouldOpenOnAdminRoom()).toBe(isAsked);
});

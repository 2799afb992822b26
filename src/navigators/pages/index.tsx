import {ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {NotFoundPage} from '@/pages/NotFoundPage';
import type {SCREENS, ScreenName} from '@/SCREENS';
import {later, now, type Page, type PageProps} from '../laterPage';
import {ACCOUNTING_PAGES} from './accounting';
import {ATTACHMENT_PAGES} from './attachments';
import {CARD_PAGES} from './cards';
import {CHAT_PAGES} from './chat';
import {CODING_PAGES} from './coding';
import {DEBUG_PAGES} from './debug';
import {DOMAIN_PAGES} from './domains';
import {EXPENSE_FLOW_PAGES} from './expenseFlow';
import {EXPENSE_REPORT_PAGES} from './expenseReport';
import {GENERAL_PAGES} from './general';
import {MONEY_PAGES} from './money';
import {ONBOARDING_PAGES} from './onboarding';
import {RULE_PAGES} from './rules';
import {SEARCH_PAGES} from './search';
import {SETTINGS_PAGES} from './settings';
import {SIGN_IN_PAGES} from './signIn';
import {TASK_PAGES} from './tasks';
import {TRAVEL_PAGES} from './travel';
import {WORKSPACE_PAGES} from './workspace';

/** Stacks that hold the pages of others. */
type StackName = (typeof SCREENS.RIGHT_MODAL)[keyof typeof SCREENS.RIGHT_MODAL] | typeof SCREENS.PUBLIC_CONSOLE_DEBUG;

/** The page of each screen, from a table for each area. */
const PAGES: Readonly<Record<Exclude<ScreenName, StackName>, () => Page>> = {
    ...CHAT_PAGES,
    ...ATTACHMENT_PAGES,
    ...EXPENSE_FLOW_PAGES,
    ...EXPENSE_REPORT_PAGES,
    ...TASK_PAGES,
    ...SEARCH_PAGES,
    ...WORKSPACE_PAGES,
    ...CODING_PAGES,
    ...RULE_PAGES,
    ...ACCOUNTING_PAGES,
    ...CARD_PAGES,
    ...MONEY_PAGES,
    ...DOMAIN_PAGES,
    ...ONBOARDING_PAGES,
    ...TRAVEL_PAGES,
    ...SETTINGS_PAGES,
    ...DEBUG_PAGES,
    ...SIGN_IN_PAGES,
    ...GENERAL_PAGES,
};

/** The way into the app for somebody who is not signed in. */
export const getSignInPage = later(() => import('@/pages/signin'), 'SignInPageWrapper');

const guardedPages = new Map<string, Page>();

/** A link may lack the query of its page. Pages read what they find in the parameters, so there always are some. */
function withParams(props: PageProps): PageProps {
    return props.route && !props.route.params ? {...props, route: {...props.route, params: {}}} : props;
}

/** A page that fails leaves the tabs and the other pages as they are. */
function guard(GuardedPage: Page): Page {
    return (props: PageProps) => (
        <ErrorBoundary errorMessage="Page crash caught by error boundary">
            <GuardedPage {...withParams(props)} />
        </ErrorBoundary>
    );
}

export function getPage(screenName: string): Page {
    const pages: Readonly<Partial<Record<string, () => Page>>> = PAGES;
    const page = guardedPages.get(screenName) ?? guard((pages[screenName] ?? now(NotFoundPage))());
    guardedPages.set(screenName, page);
    return page;
}

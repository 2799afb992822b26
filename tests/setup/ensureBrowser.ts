import {ensureBrowser} from '../../scripts/lib/browser.mjs';

/** Runs once before the journeys. Their processes read the configuration after it, and take the path from here. */
export default function setUp(): void {
    process.env.BROWSER_PATH = ensureBrowser();
}

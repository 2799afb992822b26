/** Any other kind can run code or reach into the device, and links also come from other people. */
const SAFE_ADDRESS = /^(?:https?|mailto|tel|sms|market|itms-apps):/i;

export function checkAddress(url: string): void {
    if (!SAFE_ADDRESS.test(url.trim())) {
        throw new Error('Links of this kind are not opened: only web pages, mails, calls and app stores are.');
    }
}

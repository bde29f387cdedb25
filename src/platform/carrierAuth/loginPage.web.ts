/*
 * Builds a full-screen dialog from plain DOM elements, showing the application's name, the phone
 * number and a button for each entry of the table. A tap only reports its choice; the page stays
 * until the caller uses the returned function.
 */
import type { CarrierPageFailure } from '../deviceScript.web';

type Choice = 'confirm' | CarrierPageFailure;
/**
 * The choices other than "confirm" serve as the failure codes of the login call.
 */
const BUTTONS: { choice: Choice; text: string; main?: true }[] = [
  { choice: 'confirm', text: '本机号码一键登录', main: true },
  { choice: 'E_USER_SWITCH_TO_WECHAT', text: '微信登录' },
  { choice: 'E_USER_SWITCHED', text: '其他手机号登录' },
  { choice: 'USER_CANCELLED', text: '返回' },
];

/** Stands in for the page that the carrier's SDK opens above the application. */
export function openLoginPage(
  { themeColor, appName, phone }: { themeColor: string; appName: string; phone: string },
  onChoice: (choice: Choice) => void,
): () => void {
  const page = document.createElement('div');
  page.setAttribute('role', 'dialog');
  page.setAttribute('aria-label', `${appName} 一键登录`);
  page.style.cssText =
    'position:fixed;inset:0;z-index:2147483647;background:#fff;color:#333;font:16px sans-serif;' +
    'display:flex;flex-direction:column;align-items:center;justify-content:center;gap:16px';
  // `append` adds a string as a text node, so markup characters in the name are shown, not
  // interpreted.
  for (const text of [appName, phone]) page.appendChild(document.createElement('div')).append(text);
  for (const { choice, text, main } of BUTTONS) {
    const button = page.appendChild(document.createElement('button'));
    button.append(text);
    button.style.cssText =
      'width:280px;padding:12px;border:0;border-radius:24px;font:inherit;cursor:pointer;' +
      (main ? `background:${themeColor};color:#fff` : 'background:#f2f2f2;color:#333');
    button.onclick = () => onChoice(choice);
  }
  document.body.append(page);
  // Calling it again changes nothing, as a detached element can be removed twice.
  return () => page.remove();
}

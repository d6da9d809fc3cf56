/*
 * Words the events of one-key logins as searchable texts and sends them to analytics as clicks or
 * views of the login popup. Most records first wait for the network state, so they can go out
 * after the login has moved on; a server's refusal is sent at once.
 */
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import type { ApiResponse } from '#/api/types';
import { network } from '#/core/device/network';
import type { CarrierEvent } from '#/core/native/RNAliOnepass';
import { globals } from '#/core/settings/globals';
import { clock } from '#/core/time/clock';
import { isRecord } from '#/core/values/isRecord';
import type { AuthPageMode } from './onePassPage';
import { safeStringify } from './safeStringify';

const PAGE_SHOWN = '600001';
/** No login waits longer to learn how the phone is connected. */
const LONGEST_CHECK = 1000;

const modeWord = (mode: AuthPageMode) => (mode === 'dialog' ? '半弹窗' : '全弹窗');

/**
 * A failed network check must not cost the record: the state becomes null and the text reads
 * `网络-undefined isConnected-undefined`.
 */
async function place(carrier: string): Promise<string> {
  const state = await clock.within(LONGEST_CHECK, network.current(), null).catch(() => null);
  return `运营商-${carrier},网络-${state?.type} isConnected-${state?.isConnected}`;
}

/**
 * Sending is not awaited, so no login waits for analytics.
 */
function send(type: number, module_name: string, abtest?: string) {
  const { LoginPop: page } = PageNames;
  void sendAnylysisData({ type, page, button_id: ClickTypes.Login, module_name, abtest });
}

/** What is recorded of one-key logins. Reports are searched for these words. */
export const onePassRecords = {
  // The code that shows the page counts as a page event, any other result as a button event.
  async result({ code, msg }: CarrierEvent, carrier: string, mode: AuthPageMode) {
    const type = code === PAGE_SHOWN ? EventTypes.PageEvent : EventTypes.ButtonEvent;
    const what = `${modeWord(mode)},code-${code},msg-${msg}`;
    send(type, `手机号一键登录:${what},${await place(carrier)}`, globals.AB_TEST);
  },

  async failure({ code, msg }: CarrierEvent, carrier: string, mode: AuthPageMode) {
    const what = `${modeWord(mode)},code-${code},msg-${msg}`;
    const text = `手机号一键登录Fail:${what},${await place(carrier)}`;
    send(EventTypes.ButtonEvent, text, globals.AB_TEST);
  },

  refusal({ code, message }: ApiResponse, mode: AuthPageMode) {
    const what = `接口返回码-${code},接口返回信息-${message}`;
    const text = `手机号一键登录Fail:${modeWord(mode)},${what}`;
    send(EventTypes.ResultEvent, text, globals.AB_TEST);
  },

  // Neither carrier nor mode is passed in here, so the carrier's place stays empty. An error `{
  // code: 5 }` without a message is written whole, as `code-5,msg-{"code":5}`; a plain text "x"
  // gives `code-undefined,msg-x`.
  async startFailure(error: unknown) {
    const { code = undefined, message = safeStringify(error) } = isRecord(error) ? error : {};
    const what = `code-${code},msg-${isRecord(error) ? message : error}`;
    send(EventTypes.ButtonEvent, `手机号一键登录Fail:${await place('')},${what}`);
  },
};

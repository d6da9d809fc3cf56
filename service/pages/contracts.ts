/*
 * Builds the list of a student's contracts and the page on which one is signed. Each call of the
 * list renders it anew, and a contract gets a signing link, made from its id, only while it is
 * unsigned. The signing page is rendered once at load and is the same for every id.
 */
import { html } from 'hono/html';
import { webPage } from './webPage.ts';

const CONTRACTS = [
  { id: 2, name: '硕士申请全程服务协议', number: 'HT-2026-0318', isSigned: false },
  { id: 1, name: '背景提升服务协议', number: 'HT-2025-1008', isSigned: true },
];

/** Contracts are signed on the pages of an outside service. */
const signingUrl = (id: number) =>
  `http://${process.env.EXPO_PUBLIC_CONTRACT_SIGNING_HOST}/sign/${id}`;

export const contractList = () =>
  webPage(
    '我的合同',
    html`<h1>我的合同</h1>
${CONTRACTS.map(
  ({ id, name, number, isSigned }) => html`<div class="card">
<b>${name}</b>
<p class="quiet">合同编号 ${number}</p>
<div class="row"><span>${isSigned ? '已签署' : '待签署'}</span>${isSigned ? '' : html`<a href="${signingUrl(id)}">去签署</a>`}</div>
</div>`,
)}`,
  );

/** The outside service's page. */
export const signing = webPage(
  '电子合同签署',
  html`<h1>电子合同签署</h1>
<p class="quiet">本页面由第三方电子签约平台提供</p>
<div class="card"><b>硕士申请全程服务协议</b><p>请核对合同内容，确认无误后签名。</p></div>`,
);

/*
 * Builds a fixed page about the service as the module loads, so the environment must hold the
 * hotline by then; a later change does not show.
 */
import { html } from 'hono/html';
import { webPage } from './webPage.ts';

export const about = webPage(
  '关于我们',
  html`<h1>关于Orvane留学</h1>
<p class="quiet">让每一次申请都心中有数</p>
<p class="card">Orvane留学为计划出国（境）读研读本的学生整理院校、专业与真实录取案例，用数据帮助你判断能去哪里，用智能选校帮你排出方案，并由顾问陪你走完申请。</p>
<h2>我们提供</h2>
<div class="card">
<p><b>院校与专业库</b><br>排名、学费、录取要求与截止日期</p>
<p><b>录取案例</b><br>来自学生本人的背景与结果</p>
<p><b>雅思口语练习</b><br>随时开口，即时评分</p>
<p><b>顾问咨询</b><br>从选校到签证的每一步</p>
</div>
<h2>联系我们</h2>
<p class="card">客服热线：${process.env.EXPO_PUBLIC_HOTLINE}<br>服务时间：每日 9:00 - 23:00</p>`,
);

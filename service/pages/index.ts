/*
 * Maps addresses to pages for two sites: the service's own and the outside ones. Both start from
 * the same base, which brings the legal pages, the bridge script and the 404 page, and then add
 * their routes. Pages that depend on nothing are ready-made values, while those that depend on an
 * id, a query or the time are rendered for each request. Two forms also post here, and they change
 * what is kept about a student.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { historyScript, scrollScript } from '../../src/features/web/bridge/pageScripts.ts';
import { appBridge } from '../../src/ui/web/appBridge.ts';
import { savePreferences } from '../families/preferences.ts';
import { customFormOf } from '../students/customForm.ts';
import { userOf } from '../students/users.ts';
import { about } from './about.ts';
import { admissionReport } from './admissionReport.ts';
import { bridge } from './bridge.ts';
import { college } from './college.ts';
import { contractList, signing } from './contracts.ts';
import { course } from './course.ts';
import { customForm } from './customForm.ts';
import { expertForm } from './expertForm.ts';
import { agreement, permissionList, privacy, sharedList } from './legal.ts';
import { mallPages } from './mall.ts';
import { mission } from './mission.ts';
import { employmentReport, nerin, ukAcceptedData } from './programmeReports.ts';
import { registerForm } from './registerForm.ts';
import { booklet, offerPage, schoolList } from './schoolPages.ts';
import { shared } from './shared.ts';
import { autumnSeason, hongKongRound } from './topics.ts';
import { userFeedback } from './userFeedback.ts';
import { webPage } from './webPage.ts';

/** Phones run these in every page. In a browser's frame the pages do it themselves; a plain tab has no app. */
const SCRIPTS = `${appBridge}
if (window.ReactNativeWebView) {
  window.isNativeApp = true;
  ${historyScript}
  ${scrollScript}
}`;

/**
 * Carries no status itself; the handler that sends it has to add the 404.
 */
const missing = webPage(
  '页面不存在',
  html`<h1>页面不存在</h1><p class="quiet">链接可能已失效，请返回上一页。</p>`,
);

/** Also on the content host, where the app looks for the legal ones. */
export const commonPages = new Hono()
  .get('/app-bridge.js', (context) =>
    context.body(SCRIPTS, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }),
  )
  .get('/agreement.html', (context) => context.html(agreement))
  .get('/privacy.html', (context) => context.html(privacy))
  .get('/third_party_shared_list.html', (context) => context.html(sharedList))
  .get('/app_permission_list.html', (context) => context.html(permissionList));

/**
 * A function, because adding a route changes the Hono app it is called on: with one shared app,
 * the own and the outside pages would answer on both sites. The common pages lie at the root since
 * every page loads its bridge script from /app-bridge.js.
 */
const site = () =>
  new Hono()
    .route('/', commonPages)
    .get('/bridge', (context) => context.html(bridge))
    .notFound((context) => context.html(missing, 404));

/**
 * Page builders give undefined for an unknown id. The 404 page then comes from the app that
 * handles the request, which is why the routes below need no handler of their own.
 */
const showFound = (context: Context, page?: ReturnType<typeof webPage>) =>
  page ? context.html(page) : context.notFound();

/**
 * Mounted twice, at the root and under /integral. The two forms post to addresses relative to
 * their own page, so they work in both places. A report asked for without an id, or with one that
 * is zero or no number, falls back to report 1.
 */
const services = new Hono()
  .route('/', mallPages)
  .get('/about', (context) => context.html(about))
  .get('/mission', (context) => context.html(mission))
  .get('/register-form', (context) => context.html(registerForm))
  .post('/register-form', async (context) => {
    // The form's script sends the token in the Authorization header, so the student is found from
    // the headers and not from the form.
    const user = userOf(context.req.raw.headers);
    // Answered before the body is read; the script ignores the status and lets the student go on.
    if (!user) return context.body(null, 401);
    // Each ticked box arrives as a field of its own under a shared name. Boxes 1 and 3 make "1,3";
    // with none ticked the join gives an empty string, which becomes undefined.
    const form = await context.req.formData();
    // What was left open stays as it is.
    const chosen = (name: string) => form.getAll(name).join() || undefined;
    // Both keys are passed each time, with undefined for a question that was left open.
    savePreferences(user, { intention_area: chosen('intention_area'), id_clss: chosen('id_clss') });
    return context.body(null, 204);
  })
  .get('/integral-form', (context) => context.html(userFeedback))
  .get('/userfeedback', (context) => context.html(userFeedback))
  .get('/customForm', (context) => context.html(customForm))
  .post('/customForm', (context) => {
    // Without a uid in the query the empty string is looked up, which is also what the page sends
    // outside the app.
    customFormOf(context.req.query('uid') ?? '').is_submitted = true;
    return context.body(null, 204);
  })
  .get('/clue/', (context) => context.html(expertForm))
  // The app's own topics, which it shows until the home index has come.
  .get('/activitynew_88', (context) => context.html(autumnSeason))
  .get('/activitynew_92', (context) => context.html(hongKongRound()))
  .get('/course/:id', (context) => showFound(context, course(context.req.param('id'))))
  .get('/employmentReport', (context) =>
    showFound(context, employmentReport(context.req.query('id'))),
  )
  .get('/ukAcceptedData', (context) => showFound(context, ukAcceptedData(context.req.query('id'))))
  .get('/nerin', (context) => context.html(nerin))
  .get('/contract/list', (context) => context.html(contractList()))
  .get('/admissionReport', (context) =>
    showFound(context, admissionReport(Number(context.req.query('id')) || 1)),
  )
  .get('/school/list', (context) => showFound(context, schoolList(context.req.query())))
  .get('/school/offer/:id', (context) => showFound(context, offerPage(context.req.param('id'))))
  .get('/newst/:id', (context) => showFound(context, offerPage(context.req.param('id'))))
  .get('/:kind{univ|majr|article|adviser}/:id', (context) =>
    showFound(context, shared(context.req.param('kind'), context.req.param('id'))),
  )
  .get('/booklet/:id', (context) => showFound(context, booklet(context.req.param('id'))))
  .get('/college/:id', (context) => showFound(context, college(Number(context.req.param('id')))));

/** The service's own web pages. In the test environment some lie in a folder. */
export const ownPages = site()
  .route('/', services)
  .route('/integral', services)
  // The points site's front page is asked for with a closing slash.
  .route('/integral/', mallPages);

/** On a phone it opens the messaging service, which asks whether to add the consultant. */
const contact = webPage('添加顾问', html`<h1>请在微信中添加顾问</h1>`);

/**
 * One page stands in for every university; the name in the address isn't read.
 */
const universitySite = webPage('学校官网', html`<h1>Welcome</h1><p>Study with us.</p>`);

/** The rest of the world. */
export const outsidePages = site()
  .get('/sign/:id', (context) => context.html(signing))
  .get('/university/:name', (context) => context.html(universitySite))
  .get('/contact/:name', (context) => context.html(contact));

/*
 * Keeps the state behind the calendar screen in a MobX store: the query, and the events, marks and
 * types loaded for it. An action passes through `nextQuery`, which returns the new query with the
 * loads and the log record it calls for, and `act` carries these out. `open` has to run first,
 * because `getList` ignores answers while the model is closed. A change of login or user empties
 * events and marks and loads them anew.
 */
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { calendarRecord, ENTERED, From, LEFT, type LogEntry, logDirectly } from '../calendarLog';
import { withFollow } from '../events/entries';
import {
  type CalendarDayEvents,
  type CalendarEventType,
  CalendarKind,
  EVENT_KEYS,
} from '../records';
import {
  type CalendarAction,
  type CalendarQuery,
  eventFields,
  firstQuery,
  markFields,
  nextQuery,
} from './calendarQuery';
import type { Day } from './days';

/** The calendar's query and the server's answers to it. */
export class CalendarModel {
  query: CalendarQuery;
  types: CalendarEventType[] = [];
  marks: Day[] = [];
  events: CalendarDayEvents = {};
  /** Of the present day, view and filter. */
  status: LoadingStatus = 'loading';
  /**
   * False from the start of each request for marks until it succeeds, which tells `refresh`
   * whether they have to be fetched too.
   */
  private hasMarks = false;
  private isAskingForTypes = false;
  private isOpen = false;
  /**
   * One wrapper per endpoint, so that a new request for marks does not outdate a pending one for
   * events.
   */
  private readonly ask = {
    events: latestOnly(api.getCalendarShow<CalendarDayEvents>),
    marks: latestOnly(api.getCalendarRedPoint<Day[]>),
  };

  constructor(tab: number) {
    this.query = firstQuery(tab);
    // The ref annotations notice only a replaced value, not a change inside it, so arrays and
    // `events` must be assigned anew. `autoBind` lets the page pass methods such as `reload` and
    // `act` on as bare functions.
    makeAutoObservable<this, 'ask'>(
      this,
      {
        ask: false,
        query: observableRef,
        types: observableRef,
        marks: observableRef,
        events: observableRef,
      },
      { autoBind: true },
    );
  }

  get isLogin() {
    return Boolean(stores.userStore.info?.token);
  }

  get isEmpty() {
    return EVENT_KEYS.every((key) => !this.events[key]?.length);
  }

  /** The answer leaves it again. Both records name the view in which it was opened. */
  open() {
    const { tab } = this.query;
    this.isOpen = true;
    this.startAnew();
    logDirectly(tab, { from: From.screen, ...ENTERED });
    // Yields the user's id when logged in and false otherwise, so signing in, signing out and a
    // change of user each start anew. A reaction does not run when it is set up, hence the
    // explicit `startAnew` above.
    const stop = reaction(() => this.isLogin && stores.userStore.info?.id_guest, this.startAnew);
    return () => {
      stop();
      runInAction(() => {
        this.isOpen = false;
      });
      logDirectly(tab, { from: From.screen, ...LEFT });
    };
  }

  act(action: CalendarAction) {
    const { query, loads, record } = nextQuery(this.query, action);
    // Comes before `this.query` is replaced, so the record is completed from the query being left:
    // a switch from the public to the own view is logged with calendar type 1.
    if (record) this.addLog(record);
    // Compares just what would be sent for events. A folded swipe into another month leaves that
    // equal, so the cards on show keep their status.
    const [before, after] = [this.query, query].map((one) => JSON.stringify(eventFields(one)));
    if (before !== after) this.status = 'loading';
    // Another month's marks do no harm.
    if (query.tab !== this.query.tab || query.type !== this.query.type) this.marks = [];
    this.query = query;
    if (loads.includes('marks')) void this.getRedPoionts();
    if (loads.includes('events')) void this.getList();
  }

  addLog(entry: LogEntry) {
    void api.addCalendarLog(calendarRecord(entry, this.query));
  }

  /** After a failure. */
  refresh() {
    if (!this.hasMarks) void this.getRedPoionts();
    void this.getList();
  }

  /** A card's button has changed a follow. Only the own view loses entries by that. */
  takeFollow(type: number, programmeId: number, isFollowed: boolean) {
    // Types count from 1 and the keys from 0: type 2 is `EVENT_KEYS[1]`. A type without a key
    // changes nothing.
    const key = EVENT_KEYS[type - 1];
    if (!key) return;
    const entries = withFollow(this.events[key] ?? [], programmeId, isFollowed);
    this.events = { ...this.events, [key]: entries };
    if (!isFollowed && this.query.tab === CalendarKind.own) this.reload();
  }

  /** What is shown stays until the answers. */
  reload() {
    void this.getRedPoionts();
    void this.getList();
  }

  async getList() {
    void this.getOptions();
    // Only an error turns back into loading. After a success the status stays, and the old cards
    // remain visible during the reload.
    if (this.status === 'error') this.status = 'loading';
    const answer = await this.ask.events(eventFields(this.query));
    // There is no answer when a newer request has overtaken this one. After closing, a late
    // failure must not raise a toast on another screen either.
    if (!answer || !this.isOpen) return;
    runInAction(() => {
      if (answer.code === 0) {
        this.events = answer.data ?? {};
        this.status = 'success';
      } else {
        toast.info(answer.message);
        // A failed reload over cards that are already shown leaves them in place, and only the
        // toast tells of it.
        if (this.status === 'loading') this.status = 'error';
      }
    });
  }

  private startAnew() {
    this.events = {};
    this.marks = [];
    this.status = 'loading';
    this.reload();
  }

  private async getRedPoionts() {
    this.hasMarks = false;
    const answer = await this.ask.marks(markFields(this.query));
    // Also ends here when the answer was overtaken. The marks stay as they are and `hasMarks`
    // stays false.
    if (answer?.code !== 0) return;
    runInAction(() => {
      this.marks = answer.data ?? [];
      this.hasMarks = true;
    });
  }

  /** With each list, as long as they are missing: without them the cards have no titles. */
  private async getOptions() {
    if (this.types.length > 0 || this.isAskingForTypes) return;
    this.isAskingForTypes = true;
    const { code, data } = await api.getCalendarTypes<CalendarEventType[]>();
    runInAction(() => {
      // Cleared after a refusal as well, otherwise the next list could not ask again.
      this.isAskingForTypes = false;
      if (code === 0) this.types = data ?? [];
    });
  }
}

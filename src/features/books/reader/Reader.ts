import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { listOf } from '#/core/values/listOf';
import { addressTo } from '#/navigation/addressTo';
import { isBookId } from '../queries';
import type { BookPage, CatalogueEntry, HandbookItem, HandbookReaderContent } from '../records';
import { markedEntry } from './markedEntry';

/** Guests read up to this position. */
const GUEST_LIMIT = 5;
/** A page counts as read when it has stayed this long. */
const STAY = 1000;

/** What the reader asks of its screen. The pages answer each move with `restAt`. */
type View = {
  turnBy(pages: number): void;
  jumpTo(index: number): void;
  askForLogin(address: string): void;
};

/** The place in a book: the page on show, how far a guest may go, and what the server is told. */
export class Reader {
  index: number;
  /** A position in the catalogue. */
  marked = 0;
  isDrawerOpen = false;
  /** An address without a page opens the first one, which says nothing of how far the student has read. */
  private isUnturned: boolean;
  private isGuest = false;
  private content: HandbookReaderContent | null | undefined = undefined;
  private cancelRecord = () => {};
  private readonly id: Id | undefined;
  private readonly view: View;

  /** @param page from 1, as an address brings it */
  constructor(id: Id | undefined, page: unknown, view: View) {
    this.id = id;
    this.view = view;
    this.isUnturned = !page;
    this.index = Number.isFinite(Number(page)) ? Math.max(0, Math.floor(Number(page)) - 1) : 0;
    makeAutoObservable<this, 'content' | 'cancelRecord' | 'view'>(
      this,
      { content: observableRef, cancelRecord: false, view: false },
      { autoBind: true },
    );
  }

  /** Those that this student may read. */
  get pages(): readonly BookPage[] {
    const all = this.content?.data ?? [];
    return this.isGuest ? all.slice(0, GUEST_LIMIT + 1) : all;
  }

  get isOnLastPage() {
    return this.index + 1 === this.content?.data?.length;
  }

  private get catalogue(): readonly CatalogueEntry[] {
    return this.content?.info?.catalogue ?? [];
  }

  /** While the book is on its way, as it is again after a login, the place is kept. */
  show(content: HandbookReaderContent | null | undefined, isGuest: boolean) {
    this.content = content;
    this.isGuest = isGuest;
    if (this.pages.length > 0) this.index = Math.min(this.index, this.pages.length - 1);
    this.mark();
    this.settle();
  }

  restAt(index: number) {
    if (this.isBarred(index)) this.view.askForLogin(addressTo('login', { module_tag: 3 }));
    if (index === this.index) return;
    this.index = index;
    this.isUnturned = false;
    this.settle();
  }

  previous() {
    this.view.turnBy(-1);
  }

  next() {
    if (this.isBarred(this.index)) this.view.askForLogin('login');
    else this.view.turnBy(1);
  }

  openEntry(position: number) {
    this.jumpPage((Number(this.catalogue[position]?.page) || 1) - 1);
    this.marked = position;
    this.isDrawerOpen = false;
  }

  setDrawerOpen(isOpen: boolean) {
    this.isDrawerOpen = isOpen;
  }

  leave() {
    this.cancelRecord();
  }

  private isBarred(index: number) {
    return this.isGuest && index >= GUEST_LIMIT;
  }

  private jumpPage(index: number) {
    if (this.isBarred(index)) this.view.askForLogin('login');
    this.view.jumpTo(Math.max(0, Math.min(index, this.pages.length - 1)));
  }

  private settle() {
    if (this.isOnLastPage) toast.text('已到最后一页');
    this.isDrawerOpen = false;
    this.cancelRecord();
    this.cancelRecord = clock.after(STAY, () => {
      void this.handleReadingRecord();
      this.mark();
    });
  }

  private mark() {
    const position = markedEntry(this.catalogue, this.index + 1);
    if (position >= 0) this.marked = position;
  }

  /** Whether the shelf lacks the book, whose own `reading_page` comes from a cache and may be older. */
  private async isNews() {
    const isSameStudent = watchSession();
    const { code, data } = await api.getEHbShelf<HandbookItem[]>();
    const isOnShelf = listOf(data).some(({ id }) => String(id) === String(this.id));
    return code === 0 && !isOnShelf && this.isUnturned && isSameStudent();
  }

  private async handleReadingRecord() {
    const { info } = stores.userStore;
    if (!info || !isBookId(this.id)) return;
    if (this.isUnturned && !(await this.isNews())) return;
    const { code, message } = await api.handleUpdateReading({
      id: this.id,
      reading_page: this.index + 1,
      guestid: info.id_guest,
    });
    if (code !== 0) toast.error(message);
  }
}

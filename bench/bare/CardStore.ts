import axios from 'axios';
import { makeAutoObservable, observableRef, runInAction } from 'mobx';

type Card = { pic_list: string[]; title_text: string };

/** The local service only looks at its form. */
const SIGN = '0'.repeat(32);

export class CardStore {
  cards: Card[] = [];
  private page = 1;
  private isLoading = false;

  constructor() {
    makeAutoObservable(this, { cards: observableRef }, { autoBind: true });
  }

  async load() {
    if (this.isLoading) return;
    this.isLoading = true;
    const { data } = await axios.post(
      `${process.env.EXPO_PUBLIC_API_BASE}v4/getWaterFall`,
      new URLSearchParams({ page: String(this.page), sign: SIGN }),
    );
    runInAction(() => {
      this.cards = [...this.cards, ...data.data.waterfall];
      this.page = data.data.page;
      this.isLoading = false;
    });
  }
}

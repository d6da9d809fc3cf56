import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { Recorder } from '../audio/Recorder';
import { logClick, logView } from '../clickLog';
import type { Change } from '../page/rows';
import { isGraded, type TopicDetail, type YasiAnswer } from '../records';

/** Working through one talk, question by question: the state of `YasiDetail`. */
export class Practice {
  /** The question that is wanted. `detail` is of an earlier one until it has loaded. */
  number: number;
  status: LoadingStatus;
  detail: TopicDetail = {};
  /** Why the student is waiting, while the loading indicator shows. */
  waitsFor: 'question' | 'pull' | null = null;

  readonly recorder = new Recorder(() => void this.load());
  readonly answers = new PageLoader<YasiAnswer, ServerPage<YasiAnswer>>({
    load: (page) => api.answerList({ topic_id: this.topic?.id, count: 10, page }),
    read: readPage,
    tell: (message) => toast.text(message),
  });

  private loadedNumber = 0;
  private readonly talkId: string | undefined;
  /** Counts the loads: only the newest one's answer is taken. */
  private turn = 0;

  constructor(talkId?: string, topicNo?: string) {
    this.talkId = talkId;
    this.number = Math.max(1, Math.floor(Number(topicNo)) || 1);
    this.status = talkId ? 'loading' : 'error';
    makeAutoObservable(
      this,
      { detail: observableRef, recorder: false, answers: false },
      { autoBind: true },
    );
  }

  get topic() {
    return this.detail.topic?.topic ?? undefined;
  }

  /** How often the student has answered each question of the talk. */
  get counts() {
    return (this.detail.topic_stat ?? []).map(({ answer_count }) => Number(answer_count ?? 0));
  }

  get answerCount() {
    return this.counts[this.loadedNumber - 1] ?? 0;
  }

  get myAnswer() {
    const answer = this.detail.answer?.my_answer;
    return answer?.id ? answer : undefined;
  }

  /** What the click logs say of the place. */
  get ids() {
    return { talk_id: this.talkId, topic_id: this.topic?.id ?? '' };
  }

  log(control: string) {
    logClick('topic_detail', control, this.ids);
  }

  async load(waitsFor: Practice['waitsFor'] = null): Promise<void> {
    if (!this.talkId) return;
    this.turn += 1;
    const turn = this.turn;
    const { number } = this;
    if (waitsFor) this.waitsFor = waitsFor;
    const { code, data, message } = await api.getTopicDetail<TopicDetail>({
      talk_id: this.talkId,
      topic_no: number,
    });
    if (turn !== this.turn) return;

    const last = data?.topic_stat?.length ?? 0;
    if (code === 0 && last > 0 && number > last) return this.go(last, waitsFor);
    if (code !== 0 || !data?.topic?.topic) return this.fail(message);

    const isNew = this.status !== 'success' || this.loadedNumber !== number;
    this.take(data, number);
    if (!waitsFor) logView('topic_detail', this.ids);
    // What has newly come onto the screen is loaded once more, which sends its view log.
    if (isNew) void this.load();
  }

  preTopic() {
    if (this.number === 1) return toast.text('已经是第一题了');
    this.step(-1, 'previous');
  }

  nextTopic() {
    if (this.number === this.counts.length) return toast.text('已经是最后一题了');
    this.step(1, 'next');
  }

  recordSound() {
    const { topic, myAnswer } = this;
    if (this.status === 'error') return void this.load('question');
    if (!topic || this.loadedNumber !== this.number) return;
    if (isSet(myAnswer?.is_grade) && myAnswer && !isGraded(myAnswer))
      return toast.text('请等待评分建议出现后，再次录音哦');
    void stores.audioStore.onStopPlayer();
    void this.recorder.open(topic);
  }

  /** Nothing happens when the panel shows another answer by then. */
  editMyAnswer(id: number, change: Change<YasiAnswer>) {
    const { myAnswer } = this;
    if (myAnswer?.id !== id) return;
    this.detail = { ...this.detail, answer: { my_answer: { ...myAnswer, ...change(myAnswer) } } };
  }

  leave() {
    this.turn += 1;
    this.answers.leave();
  }

  private step(by: 1 | -1, control: string) {
    void stores.audioStore.onStopPlayer();
    this.recorder.cancelStart();
    this.log(control);
    void this.go(this.number + by, 'question');
  }

  private go(number: number, waitsFor: Practice['waitsFor']) {
    this.number = number;
    return this.load(waitsFor);
  }

  private take(data: TopicDetail, loadedNumber: number) {
    const before = this.topic?.id;
    this.detail = { ...this.detail, ...data };
    this.loadedNumber = loadedNumber;
    this.status = 'success';
    this.waitsFor = null;
    if (this.topic?.id === before) void this.answers.reload();
    else this.answers.show(this.topic?.id);
  }

  /** A failed reload keeps the question on the screen. */
  private fail(message: string) {
    if (message) toast.text(message);
    this.waitsFor = null;
    if (this.loadedNumber !== this.number) this.status = 'error';
  }
}

/*
 * Loads one post for one student and gives its status, its record and a `reload`. What was loaded
 * is held with its `subject`, the post and student it belongs to, and `heldOf` swaps it for an
 * empty loading state as soon as the subject differs. The ref `pending` names the request whose
 * answer still counts, which stops doubles and drops late answers.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isSignedClient } from '#/account/isSignedClient';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { UserInfo } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import type { Loose } from '#/core/values/Loose';
import { withoutNulls } from '#/core/values/withoutNulls';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { InternshipDetailRecord } from './records';

/**
 * Fills the gaps in an answer, so the screen can map and join without checks.
 */
const NO_POST: InternshipDetailRecord = {
  internship_type: 1,
  internship_time: '',
  job_name: '',
  fullname: '',
  logo: '',
  company_type_format: [],
  session: [],
  sub_cate_format: '',
  area_name: '',
  duration: 0,
  site: '',
  profile: [],
  project_introduce: '',
  job_duty: '',
  job_require: '',
  post_way: '',
};

/** The post comes all the same, with something that the student must be told. */
const WITH_NOTICE = 10001;

type Held = { subject: string; status: LoadingStatus; post: InternshipDetailRecord };

const heldOf = (subject: string, held?: Held): Held =>
  held?.subject === subject ? held : { subject, status: 'loading', post: NO_POST };

/** A post as this student may see it. It loads again whenever the student's record is replaced. */
export function usePost(id: Id, user: UserInfo | null | undefined) {
  const subject = `${id} ${user?.id_guest}`;
  const [held, setHeld] = useState<Held>();
  const pending = useRef<{ question: string }>(null);

  const reload = async () => {
    // The signed state is part of the question but not of the subject: a student who signs asks
    // again, yet keeps the post on screen meanwhile.
    const request = { question: `${subject} ${isSignedClient(user)}` };
    if (pending.current?.question === request.question) return;
    pending.current = request;
    const { code, message, data } =
      await api.getInternshipDetail<Loose<InternshipDetailRecord>>(id);
    // Compares the object itself, so an answer overtaken by a newer request, or by leaving the
    // screen, changes nothing.
    if (pending.current !== request) return;
    pending.current = null;

    const hasCome = data && (code === 0 || code === WITH_NOTICE);
    // A failure keeps the post already held for this subject and changes just the status.
    setHeld((before) => {
      const { post } = heldOf(subject, before);
      return hasCome
        ? { subject, status: 'success', post: { ...post, ...withoutNulls(data) } }
        : { subject, status: 'error', post };
    });
    // Code 10001 with data passes both steps: the post is shown and the message too.
    if (code !== 0) toast.error(message || '出错了，请重试');
  };

  const load = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: their change is all that counts
  useEffect(() => void load(), [id, user]);
  useEffect(
    () => () => {
      pending.current = null;
    },
    [],
  );

  return { ...heldOf(subject, held), reload };
}

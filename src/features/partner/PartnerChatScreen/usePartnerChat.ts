import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { instantOf } from '~/base/dayjs';
import type { PartnerMessageRecord } from '~/base/records/partner';
import { useInView } from '~/platform/inView';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import {
  getLastMessageDate,
  getLatestMessages,
  getPartnerRelationsMessages,
} from '~/state/partner/chatCreators';
import { FETCH_BUTTON, type ChatRow, type PartnerState } from '~/state/partner/state';
import type { AppState } from '~/state/store';

const EVERY = 5000;

/** Nothing while the chat of this agreement hasn't come. */
const rowsOf = (relation: number, { chatRelation, comments }: PartnerState): ChatRow[] | undefined =>
  chatRelation === relation && comments.length ? comments : undefined;

const isMessage = (row: ChatRow): row is PartnerMessageRecord => row !== FETCH_BUTTON;

/** What the two of an agreement have written, and what they write while the page is open. */
export function usePartnerChat(relation: number, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const rows = useAppSelector(({ partner }) => rowsOf(relation, partner));
  const messages = useMemo(() => rows?.filter(isMessage), [rows]);
  const hasEarlier = useAppSelector(({ partner }) => partner.hasNextPage);
  const [failed, setFailed] = useState(false);
  const [isLoadingEarlier, setLoadingEarlier] = useState(false);

  const load = () =>
    dispatch(getPartnerRelationsMessages(relation)).then((last) => setFailed(isFailure(last)));
  const retry = () => {
    setFailed(false);
    return load();
  };
  const loadEarlier = async () => {
    setLoadingEarlier(true);
    const last = await dispatch(getPartnerRelationsMessages(relation, messages![0]!.id));
    setLoadingEarlier(false);
    if (isFailure(last)) onFailure();
  };

  const poll = async () => {
    const last = await dispatch(getLastMessageDate(relation));
    const held = rowsOf(relation, store.getState().partner);
    // What did not come is asked for by the reader.
    if (!getLastMessageDate.done.match(last) || !last.payload || !held) return;
    const newest = held.at(-1)!;
    if (!isMessage(newest)) return void load();
    const written = instantOf(newest.date_created);
    if (written !== instantOf(last.payload))
      void dispatch(getLatestMessages(relation, new Date(written).toISOString()));
  };

  const open = useEffectEvent(load);
  useEffect(() => void open(), []);
  const isInView = useInView();
  const look = useEffectEvent(poll);
  useEffect(() => {
    if (!isInView) return;
    const timer = setInterval(() => void look(), EVERY);
    return () => clearInterval(timer);
  }, [isInView]);

  return { messages, failed, retry, hasEarlier, isLoadingEarlier, loadEarlier };
}

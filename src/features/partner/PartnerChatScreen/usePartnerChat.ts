import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { instantOf } from '~/base/dayjs';
import type { PartnerMessageRecord } from '~/base/records/partner';
import { useAnswer } from '~/blocks/useAnswer';
import { useInView } from '~/platform/inView';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import {
  getLastMessageDate,
  getLatestMessages,
  getPartnerRelationsMessages,
} from '~/state/partner/chatCreators';
import { FETCH_BUTTON, type ChatRow, type PartnerState } from '~/state/partner/state';
import type { AppState } from '~/state/store';

const POLL_INTERVAL = 5000;

/** Undefined until the chat of this agreement is loaded, because the store may have the chat of another one. */
const rowsOf = (relation: number, { chatRelation, comments }: PartnerState): ChatRow[] | undefined =>
  chatRelation === relation && comments.length ? comments : undefined;

const isMessage = (row: ChatRow): row is PartnerMessageRecord => row !== FETCH_BUTTON;

/** Loads the messages of an agreement, and looks for new ones while the page is visible. */
export function usePartnerChat(relation: number, onFailure: (last: Outcome) => void) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const rows = useAppSelector(({ partner }) => rowsOf(relation, partner));
  const messages = useMemo(() => rows?.filter(isMessage), [rows]);
  const hasEarlier = useAppSelector(({ partner }) => partner.hasNextPage);
  // The store keeps the messages, because the ones that come later are added there.
  const { failed, retry } = useAnswer(
    relation,
    async () => !isFailure(await dispatch(getPartnerRelationsMessages(relation))) || undefined,
  );
  const [isLoadingEarlier, setLoadingEarlier] = useState(false);

  const loadEarlier = async () => {
    setLoadingEarlier(true);
    const last = await dispatch(getPartnerRelationsMessages(relation, messages![0]!.id));
    setLoadingEarlier(false);
    if (isFailure(last)) onFailure(last);
  };

  const poll = async () => {
    const { body: lastWritten } = await getLastMessageDate(relation);
    const held = rowsOf(relation, store.getState().partner);
    // If the chat couldn't be loaded, the reader has to press "Reintentar".
    if (!lastWritten || !held) return;
    const newest = held.at(-1)!;
    // The chat was empty until now.
    if (!isMessage(newest)) return void dispatch(getPartnerRelationsMessages(relation));
    const written = instantOf(newest.date_created);
    if (written !== instantOf(lastWritten))
      void dispatch(getLatestMessages(relation, new Date(written).toISOString()));
  };

  const isInView = useInView();
  const look = useEffectEvent(poll);
  useEffect(() => {
    if (!isInView) return;
    const timer = setInterval(() => void look(), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [isInView]);

  return { messages, failed, retry, hasEarlier, isLoadingEarlier, loadEarlier };
}

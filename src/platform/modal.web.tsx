import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { useBack } from './back.web';
import { openLayer } from './layer.web';
import type { ModalProps } from './modal.types';

export function Modal(props: ModalProps) {
  const [drawn, setDrawn] = useState(props.visible);
  if (props.visible && !drawn) setDrawn(true);
  return drawn && <Layer {...props} onGone={() => setDrawn(false)} />;
}

function Layer({
  visible,
  fades,
  onRequestClose,
  onShow,
  onGone,
  children,
}: ModalProps & { onGone(): void }) {
  // Tests have no document: there it is drawn in its place.
  const [layer] = useState(() => globalThis.document?.createElement('div'));
  const fade = layer && fades ? 150 : 0;
  const shown = useEffectEvent(() => onShow?.());
  const gone = useEffectEvent(onGone);

  useBack(() => onRequestClose?.(), visible);
  useLayoutEffect(() => {
    if (visible && layer) return openLayer(layer, 'dialog', fade);
  }, [visible, layer, fade]);
  useEffect(() => {
    if (visible) return shown();
    if (!fade) return gone();
    const end = setTimeout(gone, fade);
    return () => clearTimeout(end);
  }, [visible, fade]);

  if (!layer) return visible && children;
  return createPortal(
    // A press in here is none on what the dialog belongs to.
    <div style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
      {children}
    </div>,
    layer,
  );
}

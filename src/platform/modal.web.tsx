import { useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { useBack } from './back.web';
import { useInView } from './inView';
import { KeepLast } from './KeepLast';
import { LAYER_FADE, followContent, openLayer } from './layer.web';
import type { ModalProps } from './modal.types';

export function Modal(props: ModalProps) {
  const inView = useInView();
  const visible = props.visible && inView;
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);
  return drawn && <Layer {...props} visible={visible} onGone={() => setDrawn(false)} />;
}

function Layer({
  visible,
  label,
  onRequestClose,
  onShow,
  onGone,
  children,
}: ModalProps & { onGone(): void }) {
  // Tests have no document: there the children are rendered in place.
  const [layer] = useState(() => globalThis.document?.createElement('div'));
  const shown = useEffectEvent(() => onShow?.());
  const gone = useEffectEvent(onGone);

  useBack(() => onRequestClose?.(), visible);
  // Not in a layout effect, because React restores the focus at the end of a commit.
  useEffect(() => {
    if (visible && layer) return openLayer(layer, 'dialog', label);
  }, [visible, layer, label]);
  // After every render, because it may have changed the content, for example to the next step of a dialog.
  useEffect(() => {
    if (visible && layer) followContent(layer, label);
  });
  useEffect(() => {
    if (visible) return shown();
    if (!layer) return gone();
    const end = setTimeout(gone, LAYER_FADE);
    return () => clearTimeout(end);
  }, [visible, layer]);

  if (!layer) return visible && children;
  return createPortal(
    // React passes events from a portal on to its parent component, which must not react to a press in the dialog.
    <div style={{ display: 'contents' }} onClick={(event) => event.stopPropagation()}>
      <KeepLast visible={visible}>{children}</KeepLast>
    </div>,
    layer,
  );
}

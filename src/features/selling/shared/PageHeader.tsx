import { useCallback, useState } from 'react';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { TipsSheet, type Tip } from './TipsSheet';

export interface PageHeaderProps {
  title?: string;
  /** What the arrow does instead of going back one page. */
  back?: () => void;
  /** A light bulb opens them. */
  tips?: Tip[];
}

export function PageHeader({ title, back, tips }: PageHeaderProps) {
  const [visible, setVisible] = useState(false);
  const bulb = useCallback(() => <TipHeaderButton onPress={() => setVisible(true)} />, []);
  useHeader({ title, back, right: tips && bulb });
  return tips && <TipsSheet tips={tips} visible={visible} onClose={() => setVisible(false)} />;
}

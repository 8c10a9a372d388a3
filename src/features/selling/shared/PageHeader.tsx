import { useCallback, useState } from 'react';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { TipsSheet, type Tip } from './TipsSheet';

export interface PageHeaderProps {
  title?: string;
  /** Called when the user presses the arrow, instead of going back one page. */
  back?: () => void;
  /** They open when the user presses the light bulb in the header. Without `tips` there is none. */
  tips?: Tip[];
}

export function PageHeader({ title, back, tips }: PageHeaderProps) {
  const [visible, setVisible] = useState(false);
  const bulb = useCallback(() => <TipHeaderButton onPress={() => setVisible(true)} />, []);
  useHeader({ title, back, right: tips && bulb });
  return tips && <TipsSheet tips={tips} visible={visible} onClose={() => setVisible(false)} />;
}

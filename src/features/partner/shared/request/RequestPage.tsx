/*
 * Lays out a request form and decides when it is sent. The caller owns the answers and passes its
 * own questions as `children`; this page adds the localities, the button and the dialogs. A press
 * goes either straight to `onSubmit` or through the warning about a single locality, which can
 * call the same `onSubmit`. The flags in `request` then drive the loading button and the dialogs
 * for a user who has sent a request or is a member already.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { LocalityRows } from '../localities/LocalityRows';
import type { LocalityRowsState } from '../localities/localityRows';
import { ProgrammeDialog } from '../ProgrammeDialog';
import { ProgrammeStrip } from '../ProgrammeStrip';
import { YellowButton } from '../YellowButton';
import { RequestSection } from './RequestSection';
import type { RequestState } from './useRequest';
import { SingleLocalityWarningModal } from './SingleLocalityWarningModal';

interface RequestPageProps {
  title: string;
  /** Whether the user looks for a reseller. Otherwise she wants to be one. */
  resellerRequest?: boolean;
  localities: LocalityRowsState;
  /** Says that no locality is chosen. */
  localitiesError?: string;
  action: string;
  /** Whether the form can be sent. */
  isWhole: boolean;
  /**
   * The typed values and their setter are left out, so the page can serve forms with different
   * fields. `isSent` and `isMember` come from `useRequest`, which holds them back during sending
   * and while the page is out of view, so neither dialog covers another screen.
   */
  request: Omit<RequestState, 'typed' | 'change'>;
  onSubmit: () => void;
  /** Tells a user who has already sent a request what happens next. */
  sentText: string;
  /** The questions that follow the one for her localities. */
  children: ReactNode;
  dialogs: ReactNode;
}

/** The frame of both request forms: to find a reseller, and to become one. */
export function RequestPage({ localities, resellerRequest, request, onSubmit, ...props }: RequestPageProps) {
  const [warns, setWarns] = useState(false);
  const { ids } = localities;
  // Counts distinct ids, so the same locality in two rows still brings up the warning: [12, 12]
  // has size 1, while [12, 15] has size 2 and is sent at once. An empty list has size 0 and would
  // be sent too; on this page `isWhole` is what can stop that, by disabling the button.
  const press = () => (new Set(ids).size === 1 ? setWarns(true) : onSubmit());
  return (
    <ScreenSafeArea>
      <ProgrammeStrip title={props.title} />
      <ScrollArea style={styles.scroll} contentContainerStyle={styles.form}>
        <ZofBoldText accessibilityRole="header" style={styles.title}>
          COMPLETÁ TUS DATOS
        </ZofBoldText>
        <RequestSection question="A qué localidades te podés acercar para entregar tu ropa?">
          <ZofText style={styles.note}>
            Cuantas más localidades sumes más fácil será encontrarte un{' '}
            {resellerRequest ? 'revendedor' : 'vendedor'}
          </ZofText>
          <CheckedField error={props.localitiesError}>
            <LocalityRows {...localities} />
          </CheckedField>
        </RequestSection>
        {props.children}
      </ScrollArea>
      <View style={styles.foot}>
        <YellowButton
          text={props.action}
          disabled={!props.isWhole}
          loading={request.isSending}
          onPress={press}
        />
      </View>
      <SingleLocalityWarningModal
        addressModalVisible={warns}
        setAddressModalVisible={setWarns}
        onSubmit={onSubmit}
        resellerRequest={resellerRequest}
      />
      <ProgrammeDialog
        visible={request.isSent}
        title="Tu solicitud fue enviada!"
        text={props.sentText}
        onPress={() => navigate('Home')}
      />
      <ProgrammeDialog
        visible={request.isMember}
        title="Ya sos parte de ZAR EDU"
        text="No hace falta que mandes otra solicitud: en tu panel ves cómo sigue."
        action="IR A MI PANEL"
        onPress={request.openPanel}
      />
      {props.dialogs}
    </ScreenSafeArea>
  );
}

/**
 * `flex: 1` lets the scrolling area take the height that is left, so the button in `foot` stays
 * visible below it however long the form gets.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  form: { rowGap: 24, paddingHorizontal: 20, paddingBottom: 40 },
  title: { fontSize: 20, color: ThemeColors.zofResellersReceiver },
  note: { padding: 12, borderRadius: 10, fontSize: 13, backgroundColor: ThemeColors.backgroundYellow },
  foot: { paddingVertical: 12, paddingHorizontal: 30 },
});

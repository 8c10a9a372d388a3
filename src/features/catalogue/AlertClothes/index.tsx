/*
 * Shows the user's saved alerts and lets each one be changed or deleted. `useAlerts` owns the
 * list, the loading state and the error dialog. A card's callback wraps its request in a function
 * and hands it to `change`, which sends it and then loads the list again, unless the request
 * failed without being refused. The cards therefore get their new state from the server's list and
 * not from a local edit.
 */
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { deleteAlert } from '~/state/alerts/creators';
import { alertsService } from '~/state/alerts/service';
import { ask } from '~/state/core/ask';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { Loader } from '~/ui/layout/Loader';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { List } from '~/ui/list/List';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { AlertCard } from './AlertCard';
import { useAlerts } from './useAlerts';

export default function AlertClothes() {
  useHeader({ title: 'Mis alertas' });
  const { alerts, loading, retry, change, errorDialog } = useAlerts();
  // An undefined `alerts` means there is no loaded list, while an empty array is a loaded list
  // without alerts. Once loading ends, the first gives the retry notice and the second `NoAlerts`.
  // During a change the cards stay in place, and the layer, which comes later in the tree, covers
  // them.
  return (
    <ScreenSafeArea style={styles.screen}>
      {alerts?.length ? (
        <List
          data={alerts}
          contentContainerStyle={styles.list}
          renderItem={({ item: alert }) => (
            <AlertCard
              alert={alert}
              onFrequency={(hours) =>
                change('cambiar tu alerta', () => ask(() => alertsService.putAlert(alert.id, hours)))
              }
              onDelete={() => change('borrar tu alerta', (user) => deleteAlert(user, alert.id))}
            />
          )}
        />
      ) : (
        !loading && (alerts ? <NoAlerts /> : <RetryNotice onRetry={retry} />)
      )}
      {loading && (
        <View style={styles.layer}>
          <Loader />
        </View>
      )}
      {errorDialog}
    </ScreenSafeArea>
  );
}

/**
 * `BuyProducts` lies inside `Comprar`, so the call names both: the outer route and the screen to
 * open in it.
 */
const NoAlerts = () => (
  <View style={styles.empty}>
    <ZofBoldText fontSize={18} style={styles.emptyTitle}>
      Todavía no tenés ninguna alerta!
    </ZofBoldText>
    <ZofMediumText fontSize={18} style={styles.emptyText}>
      Usá los filtros para crear tus alertas y así no perderte nunca las novedades de eso que buscas!
    </ZofMediumText>
    <PrimaryButton
      text="CREAR ALERTA"
      onPress={() => navigate('Comprar', { screen: 'BuyProducts' })}
      style={styles.create}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundColor },
  list: { gap: 16, padding: 16, paddingBottom: 40 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255,255,255,0.8)' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  emptyTitle: { color: ThemeColors.zofRed, textAlign: 'center' },
  emptyText: { textAlign: 'center' },
  create: { width: '80%' },
});

/*
 * Shows the name of the supplier and her localities from the relation in the route parameters. It
 * asks the server for nothing, so whoever navigates here has to pass a relation with its supplier
 * and user filled in. `Heading` and `Line` give the card its alternating labels and values, and
 * the button returns to the page before.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useParams } from '~/navigation/useParams';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const Heading = ({ children }: { children: string }) => (
  <ZofBoldText accessibilityRole="header" fontSize={16} style={styles.heading}>
    {children}
  </ZofBoldText>
);

/**
 * Takes one string as its child. Text mixed with expressions in JSX would arrive as an array, so
 * callers build the whole line in a template literal.
 */
const Line = ({ children }: { children: string }) => (
  <ZofText fontSize={14} style={styles.line}>
    {children}
  </ZofText>
);

/**
 * The name of a supplier and the localities where she can hand over her garments. For the reseller who has an
 * agreement with her.
 */
export default function SupplierInfoScreen() {
  const { relation } = useParams<'SupplierInfoScreen'>();
  const navigation = useNavigation();
  // The default covers only an undefined `partner_regions`: the heading for the localities then
  // stands with no lines under it. The keys below join index and id, so a region that occurs
  // twice, say id 7 at positions 0 and 2, still gets two different keys, "0-7" and "2-7".
  const { user, partner_regions: regions = [] } = relation.supplier;
  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea contentContainerStyle={styles.content}>
        <ZofBoldText accessibilityRole="header" fontSize={20} style={styles.title}>
          {`Datos de ${user.username}`}
        </ZofBoldText>
        <ContentCard>
          <Heading>Nombre y Apellido:</Heading>
          <Line>{`${user.first_name} ${user.last_name}`}</Line>
          <Heading>Localidades:</Heading>
          {regions.map((region, index) => (
            <Line key={`${index}-${region.id}`}>{`${region.state.name}, ${region.name}`}</Line>
          ))}
        </ContentCard>
        <PrimaryButton text="Aceptar" onPress={() => navigation.goBack()} style={styles.accept} />
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.backgroundColor },
  content: { padding: 16, rowGap: 20 },
  title: { marginTop: 8, textAlign: 'center', color: ThemeColors.zofResellersReceiver },
  heading: { marginTop: 8, color: ThemeColors.zofResellersReceiverSecondary },
  line: { paddingVertical: 10 },
  accept: { width: 200, alignSelf: 'center', backgroundColor: ThemeColors.zofResellersReceiverSecondary },
});

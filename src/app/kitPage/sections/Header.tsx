/*
 * Shows the header buttons on bars that imitate a page's header, so no navigator has to supply
 * one. Only the first cart is live; the other samples have fixed props.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { BackButton } from '~/ui/header/BackButton';
import { CartButton } from '~/blocks/header/CartHeaderButton';
import { HeartButton } from '~/blocks/header/FavouritesHeaderButton';
import { HomeHeaderButton } from '~/ui/header/HomeHeaderButton';
import { TipHeaderButton } from '~/ui/header/TipHeaderButton';
import { headerStyles, ThemeColors } from '~/ui/theme';
import { Sample } from '../Sample';

/**
 * The background is black unless `light` is set. The space between pushes two children to opposite
 * edges, so buttons that belong together on the right are wrapped in one view; a single child
 * stays on the left.
 */
const Bar = ({ light, children }: { light?: boolean; children: ReactNode }) => (
  <View
    style={{
      height: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      backgroundColor: light ? ThemeColors.cream : ThemeColors.black,
    }}
  >
    {children}
  </View>
);

export default function Header() {
  // Starts at 8 so that two taps reach 10, where the count becomes two digits wide. The empty cart
  // below has its own fixed 0.
  const [count, setCount] = useState(8);
  return (
    <>
      <Sample title="Volver, favoritos y carrito (tocá el carrito para agregar)">
        <Bar>
          <BackButton />
          <View style={headerStyles.headerRight}>
            <HeartButton />
            <CartButton count={count} onPress={() => setCount(count + 1)} />
          </View>
        </Bar>
      </Sample>
      <Sample title="Carrito vacío; en la lista de favoritos">
        <Bar>
          <BackButton />
          <View style={headerStyles.headerRight}>
            <HeartButton selected />
            <CartButton count={0} />
          </View>
        </Bar>
      </Sample>
      <Sample title="Inicio, donde nada lleva atrás; consejos">
        <Bar>
          <HomeHeaderButton />
          <TipHeaderButton />
        </Bar>
      </Sample>
      <Sample title="Volver sobre un fondo claro">
        <Bar light>
          <BackButton dark />
        </Bar>
      </Sample>
    </>
  );
}

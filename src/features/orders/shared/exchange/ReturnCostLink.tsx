/*
 * Renders an underlined link that opens a help article in the app's `Help` page, with size and
 * style left to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppConfig } from '~/base/config';
import { openNew } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';

interface ReturnCostLinkProps {
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Needs nothing from the props, so it lives outside the component and stays the same function on
 * each render.
 */
const openCosts = () => openNew('Help', { uri: `${AppConfig.zenDeskURL}/hc/es/articles/5157162177805` });

/** Opens the article with the prices for returning a parcel. */
export const ReturnCostLink = ({ fontSize = 15, style }: ReturnCostLinkProps) => (
  <UnderlinedLinkButton
    text="Consultar costo de envío actualizado."
    onPress={openCosts}
    style={style}
    textStyle={{ fontSize }}
  />
);

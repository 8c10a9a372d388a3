import { View } from 'react-native';
import { AppConfig } from '~/base/config';
import { ZofText } from '~/ui/text';

/** The bank account that receives the transfers, formatted as banks do it. */
export const BankTransferDetails = () => (
  <View style={{ rowGap: 6 }}>
    {[
      AppConfig.bankName,
      AppConfig.bankHolder,
      `CUIT: ${AppConfig.bankTaxId.replace(/^(\d{2})(\d{8})(\d)$/, '$1-$2-$3')}`,
      `Alias: ${AppConfig.bankAlias}`,
      `CBU: ${AppConfig.bankAccount.replace(/^(\d{8})(\d{14})$/, '$1-$2')}`,
    ].map((line) => (
      // Selectable, so that the buyer can copy it into her bank's app.
      <ZofText key={line} selectable fontSize={16}>
        {line}
      </ZofText>
    ))}
  </View>
);

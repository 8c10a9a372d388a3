import { View } from 'react-native';
import { AppConfig } from '~/base/config';
import { ZofText } from '~/ui/text';

/** The account that takes the transfers, as banks write it. */
export const BankTransferDetails = () => (
  <View style={{ rowGap: 6 }}>
    {[
      AppConfig.bankName,
      AppConfig.bankHolder,
      `CUIT: ${AppConfig.bankTaxId.replace(/^(\d{2})(\d{8})(\d)$/, '$1-$2-$3')}`,
      `Alias: ${AppConfig.bankAlias}`,
      `CBU: ${AppConfig.bankAccount.replace(/^(\d{8})(\d{14})$/, '$1-$2')}`,
    ].map((line) => (
      // She may copy it into her bank's app.
      <ZofText key={line} selectable fontSize={16}>
        {line}
      </ZofText>
    ))}
  </View>
);

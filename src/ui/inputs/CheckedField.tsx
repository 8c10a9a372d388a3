import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ReadAloud } from '../layout/ReadAloud';
import { ZofText } from '../text';

/** For the text, and for the border of the field. */
export const errorRed = '#ba0d0d';

interface CheckedFieldProps {
  /** What is missing or wrong. */
  error?: string;
  /** Centres the error. */
  center?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The field. */
  children: ReactNode;
}

/** A field with its error below it. Screen readers read the error when it appears. */
export const CheckedField = ({ error, center, style, children }: CheckedFieldProps) => (
  <View style={style}>
    {children}
    <ReadAloud says={error}>
      {!!error && (
        <ZofText fontSize={12} style={[styles.error, center && styles.center]}>
          {error}
        </ZofText>
      )}
    </ReadAloud>
  </View>
);

const styles = StyleSheet.create({
  error: { marginTop: 4, color: errorRed },
  center: { textAlign: 'center' },
});

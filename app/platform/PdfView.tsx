import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

/** The pages of a PDF document on the web, one below the other. */
export function PdfView(props: { uri: string; style?: StyleProp<ViewStyle> }): ReactElement {
  return (
    <Pdf
      source={{ uri: props.uri, cache: true }}
      style={props.style}
      trustAllCerts={false}
      // A document that can't be read leaves the viewer empty.
      onError={() => undefined}
    />
  );
}

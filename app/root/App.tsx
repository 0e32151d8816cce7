import { Component } from 'react';
import { Text, View } from 'react-native';

export class App extends Component {
  override render() {
    return (
      <View>
        <Text>Venlora</Text>
      </View>
    );
  }
}

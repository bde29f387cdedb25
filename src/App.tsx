import { Text } from 'react-native';

export function App() {
  return <Text>Quillory 墨雀</Text>;
}

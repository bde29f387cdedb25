import { View } from 'react-native';

import { DialogButton } from '@/components/overlays/DialogButton';
import { useAuthStore } from '@/session';

export default function LoginScreen() {
  return (
    <View style={{ padding: 80 }}>
      <DialogButton
        label="登录"
        onPress={() => void useAuthStore.getState().loginWithPhone('13800000000', '123456')}
      />
    </View>
  );
}

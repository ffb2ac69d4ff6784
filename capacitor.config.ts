import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'br.com.vantro.app',
  appName: 'Vantro',
  webDir: 'www',
};

export default config;

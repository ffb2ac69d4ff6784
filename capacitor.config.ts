import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'br.com.vantro.app',
  appName: 'Vantro',
  webDir: 'www',
  plugins: {
    // The app takes it away as soon as its own first page is drawn.
    SplashScreen: { launchShowDuration: 5000, backgroundColor: '#5e21d2' },
  },
};

export default config;

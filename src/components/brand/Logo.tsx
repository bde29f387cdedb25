import Svg, { Circle, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** The application's icon, as in assets/icon.svg. */
export function Logo({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 512 512" aria-hidden>
      <LinearGradient id="ground" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#8B6CFF" />
        <Stop offset="1" stopColor="#5B3FD6" />
      </LinearGradient>
      <Rect width="512" height="512" rx="112" fill="url(#ground)" />
      <Path
        fill="#FFFFFF"
        d="M396 176c-10-40-46-66-88-66-50 0-88 36-94 84-8 62-48 108-128 146 34 40 84 62 136 62 92 0 158-66 158-152 0-8 0-14-2-22C386 212 398 196 396 176z"
      />
      <Path fill="#5B3FD6" d="M120 392c14-86 62-150 152-178-22 92-64 150-134 168z" />
      <Path
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="8"
        strokeLinecap="round"
        d="M132 396c30-64 66-112 112-152"
      />
      <Circle cx="318" cy="172" r="15" fill="#2A1B66" />
      <Path fill="#FFC24B" d="M394 168l52 34-58 18z" />
    </Svg>
  );
}

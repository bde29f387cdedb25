/**
 * A browser gives a tap to whatever lies under the finger when it is lifted, a phone to the control on which
 * the press began. From here on browsers do as phones.
 */
export type BindReleases = () => void;

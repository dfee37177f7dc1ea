/*
 * Names the ways to hold a screen; Unknown is zero, the value of an unset field.
 */
namespace Client.Interface.Controls.Fitting;

public enum ScreenOrientation { Unknown, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight }

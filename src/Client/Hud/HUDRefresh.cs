/*
 * Tells two kinds of HUD refresh apart by separate bits.
 */
namespace Client.Hud;

public enum HUDRefresh { Visibility = 1, BtnInteraction = 2 }

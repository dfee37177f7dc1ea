/*
 * Locks the leaderboards' key until the player reaches UnlockLevel, which whoever creates the lock
 * must set.
 */
using Simulation.Localization;

namespace Client.Hud.Icons;

public sealed class UILeaderboardsHUDElement : HUDLock<UILeaderboardsHUDElement>
{
    public int UnlockLevel;

    public override int AllowedLevel => UnlockLevel;
    public override string RestrictedName => Texts.Translate("UI/SETTINGS_LEADERBOARDS_TEXT");
}

using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Hud.Icons;

/// <summary>The inventory opens with the daily rewards, which are the first to put something into it.</summary>
public sealed class UIInventoryHUDElement : HUDLock<UIInventoryHUDElement>
{
    public override int AllowedLevel => DailyRewardsParameters.Current.DailyRewardsUnlockedPlayerLevel;
    public override string RestrictedName => Texts.Translate("General/INVENTORY_TITLE");

    public void OnTap()
    {
        if (!IsRestricted) ResourceUIHandler.Instance.ShowInventoryPanel();
    }
}

using Client.Hud;
using Client.Inventories;

namespace Client.Sequences;

// The figures at the edge of the screen follow the company's.
internal sealed partial class PlayerPresenter
{
    private static ResourceUIHandler? Hud => ResourceUIHandler.Current;

    public void ExperienceChanged(int change) => Hud?.UpdateExperience(change);
    public void TokensChanged() => Hud?.UpdateTokens();
    public void DriversChanged() => Hud?.UpdateDrivers();
    public void BorderChanged() => Hud?.UpdateBorder();

    public void LevelChanged()
    {
        Hud?.UpdateLevel();
        Hud?.SetExperience();
    }

    public void BenefitsChanged()
    {
        Hud?.UpdateBoosters();
        Hud?.UpdateDrivers();
        Hud?.UpdateBorder();
        // what was needless on the shelves may be of use now
        UIHeadquartersPanel.Current?.InventoryHq.RefreshSoon();
    }
}

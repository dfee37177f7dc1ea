/*
 * Holds the counters' limit warnings, which AddCounters assigns, so they are null until Create has
 * run.
 */
namespace Client.Hud;

// Shell: the HUD's layout sets them.
public sealed partial class ResourceUIHandler
{
    public UIResourceLimitWarning CoinsWarning = null!, NotesWarning = null!, FuelWarning = null!, TokensWarning = null!, DriversWarning = null!;
    public UIResourceLimitWarning NotebooksWarning = null!, PhonesWarning = null!, LaptopsWarning = null!;
}

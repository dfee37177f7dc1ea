using Client.Garage;

namespace Client.Shopping.Bundles;

public sealed partial class UIBundleView
{
    /// <summary>Collected orders until the offers open by themselves; 0 when they don't.</summary>
    public static PrefsEntry<int> ScheduledToShow { get; } = new("ScheduledToShow");

    public static void CountCollectedRequest()
    {
        var left = ScheduledToShow.Value;
        if (left < 1) return;

        ScheduledToShow.Value = left - 1;
        if (left == 1) Current?.Show();
    }
}

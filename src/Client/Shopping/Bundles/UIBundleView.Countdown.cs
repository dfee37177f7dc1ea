using Simulation.Configuration;
using Simulation.Model;

namespace Client.Shopping.Bundles;

public sealed partial class UIBundleView
{
    private const int FewestOrders = 3, MostOrders = 6;

    /// <summary>Collected orders until the offers open by themselves; 0 when they don't.</summary>
    public static PrefsEntry<int> ScheduledToShow { get; } = new("ScheduledToShow");

    public static void ScheduleShow() => ScheduledToShow.Value = Dice.Shared.Range(FewestOrders, MostOrders + 1);

    /// <summary>The player has seen the bundle that they would have opened for.</summary>
    public static void StopScheduleShow(string bundleID)
    {
        ScheduledToShow.Value = 0;
        SandboxData.Client!.SendEvent.UIReminderEnd(Parameters.UIReminderType.Glow, bundleID);
    }

    public static void CountCollectedRequest()
    {
        var left = ScheduledToShow.Value;
        if (left < 1) return;

        ScheduledToShow.Value = left - 1;
        if (left == 1) Current?.Show();
    }
}

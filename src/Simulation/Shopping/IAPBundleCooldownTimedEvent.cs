using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Shopping;

/// <summary>A bundle has rested long enough, and may be offered again.</summary>
public sealed class IAPBundleCooldownTimedEvent(SandboxData sandbox, string bundleID, Timestamp endStamp) : SandboxTimedEvent(sandbox, endStamp)
{
    public string BundleID { get; } = bundleID;

    public static void Create(SandboxData sandbox, string bundleID, Timestamp endStamp) =>
        sandbox.TimedEvents.Add(new IAPBundleCooldownTimedEvent(sandbox, bundleID, endStamp));

    public static void Resume(SandboxData sandbox)
    {
        foreach (var (bundleID, end) in sandbox.Player!.IAPBundleCooldowns) Create(sandbox, bundleID, end);
    }

    public override void RunEvent()
    {
        Player.IAPBundleCooldowns.Remove(BundleID);
        IAPShop.CheckPlayerBundles(Sandbox, isReplace: false);
        // On the server as well, which sells only what it offers itself.
        if (BundleID.Contains("starter", StringComparison.Ordinal)) IAPShop.CheckStarterBundles(Sandbox, isReplace: true, levelUp: false);
    }
}

using Simulation.Model;

namespace Simulation.Shopping;

/// <summary>Decides which offers the player gets to see.</summary>
public static partial class IAPShop
{
    public static void CheckPlayerBundles(SandboxData sandbox, bool onLoad) { }
    public static void CheckThemeBundles(SandboxData sandbox, bool onLoad) { }
    public static void CheckStarterBundles(SandboxData sandbox, bool onLoad, bool onLevelUp) { }
}

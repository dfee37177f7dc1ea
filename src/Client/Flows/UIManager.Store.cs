using Simulation.Shopping;

namespace Client.Flows;

// The keys of the store wait while a purchase is on its way.
public sealed partial class UIManager
{
    public static void LockIAPs()
    {
        BundleView?.SetPending();
        GameShop?.SetPending(CardType.HC);
    }

    public static void ReleaseIAPs()
    {
        BundleView?.ReleasePending();
        GameShop?.ReleasePending(CardType.HC);
    }
}

using Client.Shopping;
using Client.Shopping.Bundles;
using Simulation.Shopping;

namespace Client.Interface.Navigation;

// The keys of the store wait while a purchase is on its way.
public sealed partial class UIManager
{
    public static void LockIAPs()
    {
        UIBundleView.Current?.SetPending();
        UIGameShop.Current?.SetPending(CardType.HC);
    }

    public static void ReleaseIAPs()
    {
        UIBundleView.Current?.ReleasePending();
        UIGameShop.Current?.ReleasePending(CardType.HC);
    }
}

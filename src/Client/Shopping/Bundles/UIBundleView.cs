using Client.Interface.Dialogs;

namespace Client.Shopping.Bundles;

/// <summary>Shell: the offers, a page each.</summary>
public sealed partial class UIBundleView : UIDialog<UIBundleView>
{
    public int GetActiveBundleCount() => 0;

    /// <summary>Opens at that page, or at the first if there is no such.</summary>
    public void Open(BundleType type, int typeIndex = 0) { }
}

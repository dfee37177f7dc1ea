using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Shopping.Bundles;

/// <summary>The common part of all kinds of pages: their size, and the cover while a purchase is on its way.</summary>
public abstract class UIBundlePageBase : Component, IBundlePage
{
    public const float Width = 1270, Height = 730;

    /// <summary>Where its offers are reported to have been seen and bought.</summary>
    public const string Source = "BundleView";

    public Image PendingGo = null!;

    public bool IsPending => PendingGo.Object.ActiveSelf;

    protected abstract string TitleKey { get; }

    public void FocusPage()
    {
        SetKeys(areOn: true);
        UIBundleView.Current?.UpdateTitleText(TitleKey);
    }

    public void UnFocusPage()
    {
        SetKeys(areOn: false);
        UITooltipManager.Hide();
    }

    public void SetPending() => PendingGo.SetActive(true);
    public void ReleasePending() => PendingGo.SetActive(false);

    protected static UiRect CreateSheet(Spot parent) => Part.Box(parent, "page").At(Alignment.MiddleLeft, 0, 0, Width, Height);

    /// <summary>Last of a layout, so that the cover lies on top.</summary>
    protected static T Finish<T>(UiRect sheet, T page) where T : UIBundlePageBase
    {
        page.PendingGo = Pending.Create(sheet);
        return sheet.Object.Add(page);
    }

    protected virtual void SetKeys(bool areOn) { }
}

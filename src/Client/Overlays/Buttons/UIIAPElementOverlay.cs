using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Simulation.Players;

namespace Client.Overlays.Buttons;

/// <summary>Finishes something on the map at once, for notes. It follows its price, and goes when nothing is left to pay.</summary>
public sealed class UIIAPElementOverlay : UIIAPElement, IFloatingKey
{
    public const float Width = 116, Height = 48;

    public Floating Floating = null!;

    private Func<int>? _costFunc;

    public bool IsVisible => Object.ActiveSelf;

    public static UIIAPElementOverlay Create(Spot parent)
    {
        var element = Create(parent, new UIIAPElementOverlay { IsWorld = true }, Currency.Notes).At(Alignment.LowerCenter, 0, 0, Width, Height);
        element.Floating = element.Object.Add(new Floating { OverlayFlag = FloatingOverlayFlags.IAPElement });
        return element.Hidden();
    }

    /// <param name="elementTapped">Runs at the second click.</param>
    /// <param name="target">The part that the key stands on.</param>
    /// <param name="costFunc">Notes.</param>
    public void SetElement(Action? elementTapped, UiRect? target, Func<int> costFunc)
    {
        SetElement(elementTapped, costFunc());
        (_costFunc, Floating.Target) = (costFunc, target?.Object);
        UpdatePosition();
    }

    public void Refresh()
    {
        if (_costFunc?.Invoke() is { } cost && cost != LastCost) UpdateCost(cost);
    }

    public override void Show()
    {
        if (Floating.MayShow) base.Show();
    }

    public override void Hide() => Floating.Hide();
    public void UpdatePosition() => Floating.UpdatePosition();
    public void HandleScaling(float relativeZoom) => Floating.HandleScaling(relativeZoom);

    protected override void OnFrame()
    {
        base.OnFrame();
        Refresh();
    }
}

using Client.Hud.Icons;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.LiveEvents;

namespace Client.Spare;

/// <summary>A key for the week's event that can stand on any screen: it fills itself, and tells its owner of a click.</summary>
public sealed class UIEventHUDElement : EventHUDIcon
{
    public event Action? OnTapExtra;

    public static new UIEventHUDElement Create(Spot place) => Create(place, new UIEventHUDElement());

    public override void Init()
    {
        base.Init();
        Initalize();
    }

    protected override void ShowEvent(EventData? data)
    {
        var pictures = ObjectParams.Current;
        var icon = data is null ? pictures.EventHUDIcon : pictures.EventHUDIcons.Find(entry => entry.ID == data.Info.HUDIcon)?.Sprite;
        Key.ShowSign(icon?.Name ?? "");
    }

    protected override void OnOpened() => OnTapExtra?.Invoke();
}

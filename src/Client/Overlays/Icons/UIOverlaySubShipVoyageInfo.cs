/*
 * Shows one of two faces for a ship's voyage: a timer while it is at sea and a check mark once it
 * is back. CheckElementVisibility asks whether a voyage has started, UpdateVisibility picks the
 * face and hides the box if there is none, and Refresh feeds the timer. OnFrame repeats Refresh
 * about once a second while the element is visible.
 */
using Client.Harbour;
using Client.Overlays.Elements;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Harbour;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>How long a ship is still at sea, then that it is back. A click opens its seaport.</summary>
public sealed class UIOverlaySubShipVoyageInfo : UIOverlaySubElement<UIOverlayShip>
{
    public SceneObject CompletedObject = null!;
    public WorkTimer StatusObject = null!;
    public Label StatusLabel = null!;

    /// <summary>
    /// Unscaled time of the last Refresh, from which OnFrame measures its second.
    /// </summary>
    private double _writtenAt;

    public override bool AllowContinuousUpdate => true;

    private ShipData Ship => Overlay.OverlayData.Data;

    public static UIOverlaySubShipVoyageInfo Create(Spot above)
    {
        var box = Part.Box(above, "voyage").Sized(160, 52);
        var part = new UIOverlaySubShipVoyageInfo { StatusObject = WorkTimer.Create(box, "Ferry").At(Alignment.MiddleCenter) };
        part.StatusLabel = part.StatusObject.Time;
        // Both faces get the same click, as only the active one can take it.
        part.StatusObject.Clickable(part.OnClick, OverlayLayout.Growth);

        var done = Part.Box(box, "back").Centered(52, 52);
        Part.Picture(done, "rays").Covering(2.4f).Tinted(Palette.Sunshine).Turning(20);
        Marker.Create(done, Tone.Green, "CheckBold").Filling();
        part.CompletedObject = done.Clickable(part.OnClick, OverlayLayout.Growth).Object;
        return box.Object.Add(part);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) =>
        IsVisible = ContextActive = Ship.Voyage is { IsStarted: true };

    public override void UpdateVisibility(bool hasContext)
    {
        // Has to come before SetVisibility, which reads whether the completed face is active.
        UpdateCompleted();
        // Without a voyage the pattern fails, so the timer is off as well.
        StatusObject.SetActive(IsVisible && Ship.Voyage is { IsCompleted: false });
        // with neither of its two faces it would only take room
        SetVisibility((hasContext || IsVisible) && (StatusObject.Object.ActiveSelf || CompletedObject.ActiveSelf));
    }

    public override void Refresh()
    {
        _writtenAt = Clock.UnscaledNow;
        // The timer gets the method itself, not a value, so it can ask for the remaining distance
        // again.
        if (Ship.Voyage is { IsStarted: true }) StatusObject.Show(Ship.GetRelativeRemainingDistance, Ship.GetVoyageTime());
        UpdateCompleted();
    }

    public void UpdateCompleted() => CompletedObject.SetActive(Ship.ShowVoyageCompleted);

    public void OnClick()
    {
        if (UIOverlayManager.Current is { BlockSelection: true }) return;
        // Without a seaport, or one that has no client script, the click does nothing.
        if (Ship.Seaport?.ClientScript is { } seaport) UISeaportPanel.Current?.Open(seaport, Ship);
    }

    // a ship at sea announces nothing until it is back
    protected override void OnFrame()
    {
        // Refresh sets the time anew, so the next one is at least a second away; unscaled time
        // keeps that pace whatever the game's speed.
        if (IsVisible && Clock.UnscaledNow - _writtenAt >= 1) Refresh();
    }
}

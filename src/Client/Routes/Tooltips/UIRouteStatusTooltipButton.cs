/*
 * Shows a suggestion as a key with the cargo's picture, the place's name, a purpose icon and, for
 * an order, the count still lacking. SetData sets the look and stores the function behind the
 * count; the picture, the event star and the click are set by the tooltip. While the button runs,
 * OnFrame reads the count again at the pace of the metronome.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Routes.Tooltips;

/// <summary>A route that would mend a chain: its cargo, and the place at its other end.</summary>
public sealed class UIRouteStatusTooltipButton : Component
{
    public const float UpdateFreqSec = 1;

    public Key Key = null!;
    public Image Image = null!, Icon = null!, EventIcon = null!;
    public Pill Count = null!;

    private Func<int>? _countFunc;
    private Metronome _updateTimer = new(UpdateFreqSec);

    public static UIRouteStatusTooltipButton Create(Spot parent)
    {
        var key = Key.Create(parent, Tone.Blue).High(64);
        var line = key.Content;
        (line.ChildAlignment, line.Spacing, line.Padding) = (Alignment.MiddleLeft, 10, new(8, 14, 0, 0));
        var tile = Tile.Create(line, 48);
        // The key already holds its caption, so the tile has to be moved to the front of the line
        // to stand left of it.
        tile.Object.SiblingIndex = 0;
        key.Caption.Stretching().Alignment = Alignment.MiddleLeft;
        return key.Object.Add(new UIRouteStatusTooltipButton
        {
            Key = key,
            Image = tile.Picture,
            EventIcon = Part.Picture(tile, "solid/Star/gold/rim").At(Alignment.UpperRight, -9, -9, 26, 26),
            Count = Pill.Create(line),
            Icon = Part.Slot(line).Sized(36, 36),
        });
    }

    /// <param name="text">The name of the place.</param>
    /// <param name="type">The purpose of the cargo.</param>
    /// <param name="isValid">False while the place is being rebuilt.</param>
    /// <param name="countFunc">How much its order still lacks.</param>
    public void SetData(string text, RouteType type, bool isValid, Func<int>? countFunc)
    {
        // Type gives the icon in any case, but its tone only while the place is valid: an invalid
        // facility request keeps the hammer on a grey key.
        var (tone, icon) = type switch
        {
            RouteType.RequestFacility => (Tone.Orange, "solid/HammerWrench/gold"),
            RouteType.RequestCity => (Tone.Green, "thing/coin"),
            _ => (Tone.Blue, null),
        };
        (Key.Text, Key.Tone, _countFunc) = (text, isValid ? tone : Tone.Grey, countFunc);
        Icon.Sprite = icon is null ? null : new(icon);
        Icon.SetActive(icon is not null);
        // The count needs both an icon and a function. A supply suggestion has no icon and so
        // shows no count, even if a function is given.
        Count.SetActive(icon is not null && countFunc is not null);
        UpdateCount();
    }

    public void UpdateCount()
    {
        // Without a function the old text stays, which isn't seen because SetData has hidden the
        // pill.
        if (_countFunc is not null) Count.Text = LocalizationHelper.FormatInt(_countFunc());
    }

    protected override void OnFrame()
    {
        // An order may be served while the tooltip is open, so the count is polled rather than set
        // once.
        if (_updateTimer.Advance()) UpdateCount();
    }
}

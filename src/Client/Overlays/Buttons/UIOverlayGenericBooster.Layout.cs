/*
 * Builds the booster's parts on one root: the toggle key, the list of prices, the tag with the
 * time left and a particle shower. Create fills the fields that the behaviour works with and fixes
 * how many price keys there are. SetData later supplies texts, prices and actions.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Simulation.Players;

namespace Client.Overlays.Buttons;

public sealed partial class UIOverlayGenericBooster
{
    public const float Width = 236;

    private const float KeyHeight = 52;

    /// <summary>Named after its kind: the guided start knows it by that.</summary>
    public static UIOverlayGenericBooster Create(Spot parent, FloatingOverlayFlags kind, int optionCount)
    {
        var root = Part.Box(parent, $"{kind}").Centered(0, 0);
        var booster = new UIOverlayGenericBooster { Floating = root.Object.Add(new Floating { OverlayFlag = kind }), Tooltip = new() };
        booster.AddToggle(root, kind);
        booster.AddPrices(root, optionCount);

        var running = OverlayLayout.Tag(root, "solid/Clock/gold", Tone.Purple, out _, out booster.BoostTimeLeftText);
        booster.BoostActiveParent = running.At(Alignment.LowerCenter, 0, KeyHeight + 4).Hidden().Object;
        booster.ParticleSystem = Part.Box(root, "shower").Centered(0, 0).Object.Add(new ParticleSystem
        {
            PlaysAtOnce = false,
            Speed = 480,
            Spread = 70,
            Radius = 50,
            Pull = new(0, -760, 0),
            Lifetime = 1.2f,
            Size = 40,
            Spin = 160,
        });
        OverlayLayout.PutTooltipsInWorld(root.Object);
        // Added last, since OnEnabled reads ElementsParentGo, which AddPrices has to fill first.
        return root.Object.Add(booster).Hidden();
    }

    private void AddToggle(Spot root, FloatingOverlayFlags kind)
    {
        // The Booster and AllBooster keys each close the other's list when tapped; other kinds
        // only toggle their own.
        var key = Key.Create(root, Tone.Purple, sign: "RocketLaunch").At(Alignment.LowerCenter, 0, 0, Width, KeyHeight);
        // Above it open the prices, below it are the keys of what is selected.
        key.WithTooltip(Tooltip, kind == FloatingOverlayFlags.AllBooster ? UIPivot.Right : UIPivot.Left).Calling(kind switch
        {
            FloatingOverlayFlags.Booster => TapToggleElementsBooster,
            FloatingOverlayFlags.AllBooster => TapToggleElementsAllBooster,
            _ => TapToggleElements,
        });
        key.Get<UITooltipTarget>()!.Settings.DynamicAnchoring = false;
        (TitleText, key.Caption.FontSize) = (key.Caption, 20);
        BoosterToggle = key.Object.Add(new UIOverlayBoosterToggle { Toggle = key.Object, GenericBooster = this });
    }

    private void AddPrices(Spot root, int count)
    {
        // Two objects with separate switches: the outer box opens and closes with the player's
        // taps, the plate inside goes while the booster runs.
        var list = Part.Box(root, "prices").At(Alignment.LowerCenter, 0, KeyHeight + 16, 0, 0).Hidden();
        var menu = Menu.Create(list, Width).At(Alignment.LowerCenter);
        (ElementsParentGo, ElementsPlate) = (list.Object, menu.Object);
        // Data beyond this count gets no key, and ResetData hides keys beyond the data: 3 keys
        // with 1 option leave 2 hidden.
        IAPElements = [.. Enumerable.Range(0, count).Select(_ => UIIAPElementTimed.Create(menu, Currency.Notes).High(46))];
    }
}

/*
 * Builds the four keys that panels and menus copy, each offered under the name in its Template
 * attribute. Each method hands Build a function that makes a key below a temporary parent; Build
 * then sizes the key and takes it out again. Three of the functions add a component that holds the
 * key's parts, so that whoever fills a copy can reach them directly; the price key is a
 * UIIAPElement instead.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.PanelKit;

/// <summary>The templates of the keys of panels and menus. Those of a panel share its foot when it is too narrow for them.</summary>
internal static class KitKeys
{
    private const float Width = 260, PanelHeight = 56, MenuHeight = 46;

    [Template("view/ButtonText")]
    private static SceneObject CreateText() => Build(PanelHeight, nursery =>
    {
        var key = Key.Create(nursery, Tone.Blue);
        return key.Object.Add(new QelLibBtnText { Text = key.Caption, Button = key.Button });
    });

    [Template("view/ButtonIAP")]
    private static SceneObject CreatePrice() => Build(PanelHeight, nursery => UIIAPElement.Create(nursery, Currency.Notes).AskingBelow());

    [Template("view/ButtonAds")]
    private static SceneObject CreateAds() => Build(PanelHeight, nursery =>
    {
        var key = Key.Create(nursery, Tone.Blue);
        var (play, spinner) = (Part.Sign(key.Content, Signs.Extra, Tone.Blue).Sized(30, 30).Object, Spinner.Create(key.Content).Sized(30, 30).Hidden().Object);
        // The assignment runs from right to left: the spinner goes to index 0, then the sign does
        // and pushes it to 1, so both stand before the caption.
        play.SiblingIndex = spinner.SiblingIndex = 0;
        return key.Object.Add(new QelLibBtnAds { Text = key.Caption, Button = key.Button, IconObject = play, PendingObject = spinner });
    });

    [Template("view/ButtonContext")]
    private static SceneObject CreateContext() => Build(MenuHeight, nursery =>
    {
        var key = Key.Create(nursery, Tone.Blue);
        var icon = Part.Picture(key.Content, "thing/coin").Sized(32, 32);
        icon.Object.SiblingIndex = 0;
        // The target only gives the question a place: a press on it explains nothing.
        key.Object.Add(new UITooltipTarget { Enabled = false });
        return key.Object.Add(new QelLibBtnContext { Text = key.Caption, Button = key.Button, Icon = icon });
    });

    /// <summary>
    /// A key prefers a width of 260 but may shrink to a third of it, about 87, so three still fit
    /// in 260, spacing aside.
    /// </summary>
    private static SceneObject Build(float height, Func<Spot, Component> create)
    {
        var key = create(new SceneObject("nursery")).Sized(Width, height).High(height).Object;
        (key.Get<LayoutElement>()!.MinWidth, key.Get<LayoutElement>()!.PreferredWidth) = (Width / 3, Width);
        key.SetParent(null, keepWorld: false);
        return key;
    }
}

using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>Gives a widget its tooltip, in a layout.</summary>
public static class Explaining
{
    /// <summary>Names a key that has a sign alone: a resting mouse learns its name.</summary>
    public static T WithName<T>(this T key, Term name) where T : Component
    {
        key.Object.GetOrAdd<KeyName>().Name = name;
        return key;
    }

    /// <summary>A text that a press or a resting mouse brings.</summary>
    public static T WithTooltip<T>(this T part, Term text) where T : Component => part.WithTooltip(new DropDownTextProvider { Terms = [text] });

    /// <param name="part">If nothing of it takes the pointer yet, all its rectangle does from now on.</param>
    /// <param name="provider">Makes the text each time.</param>
    /// <param name="side">Where it opens, unless that is towards the edge of the screen.</param>
    public static T WithTooltip<T>(this T part, TooltipTextProvider provider, UIPivot side = UIPivot.Top) where T : Component
    {
        var thing = part.Object;
        (thing.Get<Graphic>() ?? thing.Add<Touchable>()).TakesHits = true;
        var target = thing.Add(new UITooltipTarget { TextProvider = thing.Add(provider), OverrideSettings = side != UIPivot.Top });
        (target.Settings.Pivot, target.Settings.DynamicAnchoring) = (side, true);
        return part;
    }

    /// <summary>A key at the foot of what it is about asks below itself, or above where the picture ends.</summary>
    public static T AskingBelow<T>(this T key) where T : TwoClickTarget
    {
        key.OverrideSettings = key.AsksBelow = true;
        return key;
    }
}

/*
 * Builds the pieces that overlay templates share: action keys, the finish key and the level
 * picture. Each helper makes its objects at the spot it is given. The two generic ones also take a
 * sub-element, add it to the new object and give it references to what they made, so it can change
 * the picture or text later.
 */
using Client.EntityDialogs;
using Client.Overlays.Buttons;
using Client.Overlays.Labels;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Overlays.Elements;

/// <summary>The overlays of each kind of thing. The template of a view class X is "overlay/X".</summary>
internal static partial class OverlayTemplates
{
    /// <summary>
    /// Remove has no arm of its own in CreateActionKey: it takes the default one, as would any
    /// context not named there.
    /// </summary>
    private const UIDataDialogBase.Context Normal = UIDataDialogBase.Context.Normal, Remove = UIDataDialogBase.Context.Remove;
    private const UIDataDialogBase.Context Refill = UIDataDialogBase.Context.Refill, Move = UIDataDialogBase.Context.Move;

    /// <summary>Green upgrades, red removes, blue does all else.</summary>
    public static Key CreateActionKey(Spot keys, UIDataDialogBase.Context context) => context switch
    {
        Normal => OverlayLayout.ActionKey(keys, Tone.Green, "General/UPGRADE_TEXT", "ChevronDoubleUp"),
        Refill => OverlayLayout.ActionKey(keys, Tone.Blue, "Overlays/REFILL", "GasStation"),
        Move => OverlayLayout.ActionKey(keys, Tone.Blue, "Overlays/MOVE", "CursorMove"),
        _ => OverlayLayout.ActionKey(keys, Tone.Red, "Overlays/REMOVE", "Delete"),
    };

    /// <summary>
    /// The key must exist first, because the part is added to the key's own object and writes its
    /// CompleteText into the key's caption.
    /// </summary>
    private static void AddFinishKey<T>(Spot above, UIOverlaySubFinishKey<T> part, Term text, Action finish) where T : UIOverlayElementBase
    {
        part.Key = Key.Create(above, Tone.Green, text, "CheckBold").Sized(170, 52).Calling(finish);
        part.Key.Object.Add(part).CompleteText = part.Key.Caption;
    }

    private static Component AddLevelPicture<T>(Spot above, UIOverlaySubLevelIcon<T> part) where T : UIOverlayElementBase
    {
        var disc = Part.Picture(above, "disc").Sized(Bubble.Size, Bubble.Size);
        part.LevelImage = Part.Slot(disc).Covering(0.76f);
        return disc.Object.Add(part);
    }
}

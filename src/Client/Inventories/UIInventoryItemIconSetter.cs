/*
 * Shows a sprite with a signed amount over it, in a box that fills the stage it is given;
 * UIInventoryItem switches it on for drivers.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Inventories;

/// <summary>A picture with the number of things that it brings.</summary>
public sealed class UIInventoryItemIconSetter : Component
{
    public Image Icon = null!;
    public Label AmountText = null!;

    public static UIInventoryItemIconSetter Create(Spot stage)
    {
        var box = Part.Box(stage, "amount").Filling();
        return box.Object.Add(new UIInventoryItemIconSetter
        {
            Icon = Part.Slot(box).Filling(4, 4, 13, 13),
            AmountText = TextStyle.Key.Write(box).At(Alignment.UpperLeft, 8, 2, 60, 32),
        });
    }

    /// <summary>
    /// The plus sign is fixed text: 3 gives "+3" and 0 gives "+0".
    /// </summary>
    public void SetData(int amount, Sprite? icon) => (Icon.Sprite, AmountText.Text) = (icon, $"+{amount}");
}

using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>A box on its shelf. One that opens several times says how often.</summary>
public sealed class UIInventoryBox : Component
{
    public const string Picture = "solid/Gift/gold";

    public CountTag Openings = null!;

    public static UIInventoryBox Create(Spot slot)
    {
        var stage = StagePicture.Create(slot, Tone.Pink, zoom: 0.72f).Inset(6);
        stage.Picture.Sprite = new(Picture);
        return stage.Object.Add(new UIInventoryBox { Openings = CountTag.Create(stage).At(Alignment.UpperRight, 4, 4) });
    }

    public void InitUI(InventoryBox box) => Openings.Show(box.GetStackAmount() > 1 ? $"{box.GetStackAmount()}" : "");
}

using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>A box on its shelf. One that opens several times says how often.</summary>
public sealed class UIInventoryBox : Component, IInventoryUIEntity
{
    public const string Picture = "solid/Gift/gold";

    public CountTag Openings = null!;

    public static UIInventoryBox Create(Spot slot)
    {
        var stage = StagePicture.Create(slot, Tone.Pink, zoom: 0.72f).Inset(6);
        stage.Picture.Sprite = new(Picture);
        return stage.Object.Add(new UIInventoryBox { Openings = CountTag.Create(stage).At(Alignment.UpperRight, 4, 4) });
    }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void InitUI(InventoryEntity entity)
    {
        entity.InitData();
        Openings.Show(entity.GetStackAmount() > 1 ? $"{entity.GetStackAmount()}" : "");
    }

    void IInventoryUIEntity.Destroy() => Object.Destroy();
}

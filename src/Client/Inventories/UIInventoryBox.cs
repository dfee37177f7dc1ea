using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>A box on its shelf. One that opens several times says how often.</summary>
public sealed class UIInventoryBox : Component, IInventoryUIEntity
{
    private static readonly string[] Pictures = ["thing/gift", "thing/gift-2", "thing/gift-3"];

    public CountTag Openings = null!;
    public StagePicture Stage = null!;

    public static UIInventoryBox Create(Spot slot)
    {
        var stage = StagePicture.Create(slot, Tone.Gold, zoom: 0.84f).Inset(6);
        return stage.Object.Add(new UIInventoryBox { Openings = CountTag.Create(stage).At(Alignment.UpperRight, 4, 4), Stage = stage });
    }

    /// <summary>The catalog lists its boxes from the smallest to the largest. One that it no longer has looks like the smallest.</summary>
    public static Sprite GetPicture(InventoryBox box)
    {
        var size = Parameters.Current.GlobalInventoryData.Boxes.FindIndex(known => box.IsSameAs(new InventoryBox(known)));
        return new(Pictures[Math.Clamp(size, 0, Pictures.Length - 1)]);
    }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void InitUI(InventoryEntity entity)
    {
        entity.InitData();
        Stage.Picture.Sprite = GetPicture((InventoryBox)entity);
        Openings.Show(entity.GetStackAmount() > 1 ? $"{entity.GetStackAmount()}" : "");
    }

    void IInventoryUIEntity.Destroy() => Object.Destroy();
}

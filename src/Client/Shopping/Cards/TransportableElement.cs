/*
 * Shows one cargo's picture, either bare or on a plate with a count. Both ways of setting the data
 * pass through the same method, which hides the element when there is no cargo.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Shopping.Cards;

/// <summary>The place for one cargo on a factory's card. It hides while it has none.</summary>
public sealed class TransportableElement : Component
{
    public Image TransportableImage = null!;
    /// <summary>
    /// Null on an element made by Create; only CreateField supplies it.
    /// </summary>
    [Optional] public CountTag? RecipeCountText;

    public static TransportableElement Create(Spot parent, float size)
    {
        var picture = Part.Slot(parent).Sized(size, size);
        return picture.Object.Add(new TransportableElement { TransportableImage = picture });
    }

    /// <summary>On a pale field, with a count.</summary>
    public static TransportableElement CreateField(Spot parent, float size)
    {
        var field = Part.Plate(parent, "field").Sized(size, size);
        var picture = Part.Slot(field).Inset(5);
        var count = CountTag.Create(field).At(Alignment.LowerRight, -2, -2).Hidden();
        return field.Object.Add(new TransportableElement { TransportableImage = picture, RecipeCountText = count });
    }

    public void SetData(Parameters.TransportableInfo? cargo)
    {
        // Acts on the object that holds the component: the picture itself after Create, but the
        // whole plate after CreateField, so plate and count vanish too.
        this.SetActive(cargo is not null);
        TransportableImage.Sprite = cargo is null ? null : ObjectParams.Current.GetTransportableSprite(cargo.Type);
    }

    public void SetData(Parameters.TransportableInfo? cargo, int count)
    {
        SetData(cargo);
        // An element without a tag simply drops the count.
        RecipeCountText?.Show($"{count}");
    }
}

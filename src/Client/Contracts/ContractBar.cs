using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Contracts;

/// <summary>The way through a contract, with a star at the end of each third.</summary>
public sealed class ContractBar : Component
{
    private static readonly Sprite Achieved = new("solid/Star/gold/large"), Unachieved = new("solid/Star/grey/large");

    public Slider Progress = null!;
    public List<Image> Stars = [];

    public static ContractBar Create(Spot parent, float starSize)
    {
        var bar = Bar.Create(parent, Tone.Gold);
        var stars = Enumerable.Range(1, 3).Select(third =>
        {
            var star = Part.Picture(bar, Unachieved.Name).Centered(starSize, starSize);
            star.Rect.AnchorMin = star.Rect.AnchorMax = new(third / 3f, 0.5f);
            return star;
        });
        return bar.Object.Add(new ContractBar { Progress = bar, Stars = [.. stars] });
    }

    /// <summary>That of its kind, unless it is about exactly one thing.</summary>
    public static Sprite? GetIcon(Parameters.Contract contract) =>
        contract.ActionData?.GetExtendedTypeSprites() is [{ } only] ? only : contract.GetContractIconSprite();

    public void Light(int star, bool isAchieved) => Stars[star].Sprite = isAchieved ? Achieved : Unachieved;
}

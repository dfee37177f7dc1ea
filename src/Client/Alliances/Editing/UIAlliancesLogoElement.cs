/*
 * Keeps a logo as data and as a picture: each part's setter writes it into LogoData and draws it
 * on the Emblem. SetLogoData takes over another logo by calling these setters part by part, and
 * RandomizeLogoData draws lots for a logo and hands it to SetLogoData. Create makes a new emblem
 * to draw on, while Wear takes one that exists.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>Draws an alliance's logo. It keeps a record of its own, so changing a part changes nobody else's logo.</summary>
public sealed class UIAlliancesLogoElement : Component
{
    public Emblem Emblem = null!;

    public AllianceLogoData LogoData { get; private set; } = new();

    /// <summary>Parts that the logo lacks stay as they were drawn.</summary>
    public void SetLogoData(AllianceLogoData? data)
    {
        if (data is null) return;

        // A fresh record, so whoever holds the former one keeps it unchanged; even this element's
        // own LogoData can be passed in, as data still points to the old record.
        LogoData = new();
        if (data.Illustration is not null) SetIllustrationSprite(data.Illustration);
        if (data.ForegroundColor is not null) SetForegroundColor(data.ForegroundColor);
        if (data.Frame is not null) SetBackgroundSprite(data.Frame);
        if (data.BackgroundColor is not null) SetBackgroundColor(data.BackgroundColor);
    }

    /// <summary>Takes free parts only.</summary>
    public void RandomizeLogoData()
    {
        var parts = Parameters.Current.AllianceLogo;
        SetLogoData(new()
        {
            BackgroundColor = Draw(parts.BackgroundColors.FindAll(static part => part.Price.Amount == 0)),
            ForegroundColor = Draw(parts.ForegroundColors.FindAll(static part => part.Price.Amount == 0)),
            Frame = Draw(parts.Frames.FindAll(static part => part.Price.Amount == 0)),
            Illustration = Draw(parts.Illustrations.FindAll(static part => part.Price.Amount == 0)),
        });

        // Needs at least one free part of the kind, since an empty list has no index to take.
        static T Draw<T>(List<T> free) => free[Dice.Shared.Range(0, free.Count)];
    }

    public void SetIllustrationSprite(Parameters.AllianceLogoInfo.Illustration illustration) =>
        (LogoData.Illustration, Emblem.Figure.Sprite) = (illustration, illustration.ObjectParam?.Sprite);

    /// <summary>
    /// A frame has two pictures: its background fills the field and its foreground is the rim.
    /// Without an ObjectParam both are emptied.
    /// </summary>
    public void SetBackgroundSprite(Parameters.AllianceLogoInfo.Frame frame) =>
        (LogoData.Frame, Emblem.Field.Sprite, Emblem.Frame.Sprite) = (frame, frame.ObjectParam?.Background, frame.ObjectParam?.Foreground);

    /// <summary>
    /// The figure and the rim share this colour.
    /// </summary>
    public void SetForegroundColor(Parameters.AllianceLogoInfo.ColorInfo color) =>
        (LogoData.ForegroundColor, Emblem.Figure.Color, Emblem.Frame.Color) = (color, color.Color, color.Color);

    public void SetBackgroundColor(Parameters.AllianceLogoInfo.ColorInfo color) =>
        (LogoData.BackgroundColor, Emblem.Field.Color) = (color, color.Color);

    public static UIAlliancesLogoElement Create(Spot parent) => Wear(Emblem.Create(parent));

    /// <summary>
    /// Rearranges the given emblem itself and adds the element to the emblem's own object.
    /// </summary>
    public static UIAlliancesLogoElement Wear(Emblem emblem)
    {
        // The frames are hollow: the field lies under their rim, so that no gap shows between the two.
        emblem.Field.Covering(0.88f);
        emblem.Field.Object.SiblingIndex = emblem.Frame.Object.SiblingIndex;
        return emblem.Object.Add(new UIAlliancesLogoElement { Emblem = emblem });
    }
}

/*
 * Shows a set of tags as pictures in a row, and keeps the tags themselves for whoever reads Tags
 * or TagIDs. SetTagData stores a copy, draws the pictures, and shows the hint only when there are
 * no tags. Create makes a plain row without a hint, CreatePicker a field that can be clicked.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>The pictures of some tags, in a line.</summary>
public sealed class UIAlliancesTagElement : Component
{
    public Image TagImage = null!;
    [Optional] public Label? Hint;

    public List<Parameters.IDLocalization> Tags { get; private set; } = [];
    public List<string> TagIDs => Tags.ConvertAll(tag => tag.ID);
    public bool IsEmpty => Tags.Count == 0;

    /// <summary>
    /// Gives null when no look has the tag's ID, and the image then gets no sprite.
    /// </summary>
    public static Sprite? FindPicture(Parameters.IDLocalization tag) => ObjectParams.Current.AllianceTags.Find(look => look.ID == tag.ID)?.Sprite;

    public void SetTagData(IEnumerable<Parameters.IDLocalization> tags)
    {
        // The selector passes its own working list, which it goes on changing; the copy keeps this
        // row as it was confirmed.
        Tags = [.. tags];
        TagImage.ShowEach(Tags, static (image, tag) => image.Sprite = FindPicture(tag));
        Hint?.SetActive(Tags.Count == 0);
    }

    public void ClearTags() => SetTagData([]);

    public static UIAlliancesTagElement Create(Spot parent, float size)
    {
        var row = Part.Row(parent, "tags", 8);
        return row.Object.Add(new UIAlliancesTagElement { TagImage = Part.Slot(row).Sized(size, size).Hidden() });
    }

    /// <summary>On a field of a form, which opens the selector.</summary>
    public static UIAlliancesTagElement CreatePicker(Spot line, Action clicked)
    {
        var picker = Picker.Create(line, out var caption).AsControl();
        picker.Clicked.Bind(clicked);
        caption.Say(Picker.Hint).Color = Picker.HintColor;
        var row = Part.Row(picker, "tags", 8).Filling(14, 40);
        return picker.Object.Add(new UIAlliancesTagElement { TagImage = Part.Slot(row).Sized(38, 38).Hidden(), Hint = caption });
    }
}

using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>The picture of a tag. A click tells its name.</summary>
public sealed class UIAlliancesTagInfoButton : Component
{
    public Image TagImage = null!;

    private Parameters.IDLocalization? _tag;

    /// <summary>Without a tag, or with one that the game no longer knows, the key hides.</summary>
    public void SetTagData(Parameters.IDLocalization? tagInfo)
    {
        _tag = tagInfo;
        TagImage.Sprite = tagInfo is null ? null : UIAlliancesTagElement.FindPicture(tagInfo);
        Object.SetActive(tagInfo is { ID.Length: > 0 });
    }

    public static UIAlliancesTagInfoButton Create(Spot parent)
    {
        var disc = Part.Picture(parent, "round");
        var button = new UIAlliancesTagInfoButton { TagImage = Part.Slot(disc).Covering(0.7f) };
        disc.Clickable(button.TellName, growth: 0.08f);
        return disc.Object.Add(button);
    }

    private void TellName() => UIAlliancesPanel.Instance.ContextMenu.Explain(this, _tag!.GetTranslation());
}

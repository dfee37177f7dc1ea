using Client.Interface.Dialogs;
using Client.Widgets;

namespace Client.PanelKit;

/// <summary>Panels that any part of the game may fill and show. Who fills one last has it.</summary>
public sealed partial class QelLibUIManager : SceneSingleton<QelLibUIManager>
{
    public QelLibUISliderPanel SliderPanel = null!;
    public QelLibUIItemPanel ItemPanel = null!;
    public QelLibUIInfoPanel InfoPanel = null!;
    public QelLibUIRewardPanel RewardPanel = null!;
    public QelLibUICharacterPanel CharacterPanel = null!;
    public QelLibUITutorialBoxDialog DialogPanel = null!;
    public QelLibUIImageTextPanel TextImagePanel = null!;

    public static QelLibUIManager Create(Spot parent)
    {
        var manager = new QelLibUIManager { DialogPanel = QelLibUITutorialBoxDialog.Create(parent) };
        manager.CreatePanels(parent);
        return parent.Object.Add(manager);
    }

    public void InstantHideAll()
    {
        SliderPanel.InstantHide(visualize: false);
        ItemPanel.InstantHide(visualize: false);
        InfoPanel.InstantHide(visualize: false);
        RewardPanel.InstantHide(visualize: false);
        CharacterPanel.InstantHide(visualize: false);
        DialogPanel.Hide();
        TextImagePanel.InstantHide(visualize: false);
    }

    /// <summary>New panels take the place of the used ones, whose keys and texts would keep the whole old world in memory.</summary>
    public void LeaveWorld()
    {
        InstantHideAll();
        foreach (var panel in (UIDialog[])[SliderPanel, ItemPanel, InfoPanel, RewardPanel, CharacterPanel, TextImagePanel]) panel.DestroyDialog();
        CreatePanels(Object);
    }

    private void CreatePanels(Spot parent)
    {
        SliderPanel = QelLibUISliderPanel.Create(parent);
        ItemPanel = QelLibUIItemPanel.Create(parent);
        InfoPanel = QelLibUIInfoPanel.Create(parent);
        RewardPanel = QelLibUIRewardPanel.Create(parent);
        CharacterPanel = QelLibUICharacterPanel.Create(parent);
        TextImagePanel = QelLibUIImageTextPanel.Create(parent);
    }
}

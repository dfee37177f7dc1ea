using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>A single tab with a mark for what waits behind it. Its owner says which one is chosen.</summary>
public sealed class QelTab : Component
{
    public Tab Look = null!;
    [Optional] public SceneObject? BadgeParent;

    /// <summary>Writes the text anew for each language.</summary>
    public Func<string>? TextFunc;

    public Button Button => Look.Button;
    public Label TabTextMesh => Look.Caption;
    public string TabText { set => TabTextMesh.Text = value; }

    public static QelTab Create(Spot parent, Term? text, string sign = "")
    {
        var look = Tab.Create(parent, text, sign);
        return look.Object.Add(new QelTab { Look = look, BadgeParent = Badge.Create(look, "!").Hidden().Object });
    }

    public void SetActiveTab(bool value) => Look.IsChosen = value;
    public void SetActiveBadge(bool value) => BadgeParent?.SetActive(value);
    public bool IsActive() => Look.IsChosen;
    public void UpdateFont() => LocalizationHelper.UpdateLanguageFont(TabTextMesh);

    public void UpdateText()
    {
        if (TextFunc is not null) TabText = TextFunc();
    }

    protected override void OnLanguageChanged()
    {
        UpdateFont();
        UpdateText();
    }
}

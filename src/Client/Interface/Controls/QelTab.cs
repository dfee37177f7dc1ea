/*
 * Wraps a tab's two faces, its caption and its badge behind a few switches for the owner. Choosing
 * a tab here doesn't unchoose its neighbours; the owner calls SetActiveTab on each one.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>A single tab with a mark for what waits behind it. Its owner says which one is chosen.</summary>
public sealed class QelTab : Component
{
    public Tab Look = null!;
    public SceneObject ActiveTab = null!;
    [Optional] public SceneObject? InactiveTab;
    [Optional] public SceneObject? BadgeParent;

    /// <summary>Writes the text anew for each language.</summary>
    public Func<string>? TextFunc;

    public Button Button => Look.Button;
    public Label TabTextMesh => Look.Caption;
    public string TabText { set => TabTextMesh.Text = value; }

    public static QelTab Create(Spot parent, Term? text, string sign = "")
    {
        var look = Tab.Create(parent, text, sign);
        return look.Object.Add(new QelTab
        {
            Look = look,
            ActiveTab = look.ChosenFace.Object,
            InactiveTab = look.IdleFace.Object,
            BadgeParent = Badge.Create(look, "!").Hidden().Object,
        });
    }

    public void SetActiveTab(bool value)
    {
        // The two faces are always switched in opposite ways. A tab without an idle face only
        // shows or hides the chosen one.
        ActiveTab.SetActive(value);
        InactiveTab?.SetActive(!value);
    }

    public void SetActiveBadge(bool value) => BadgeParent?.SetActive(value);
    /// <summary>
    /// Read from the face itself, so there is no second flag to keep in step. ActiveSelf ignores
    /// whether a parent is hidden.
    /// </summary>
    public bool IsActive() => ActiveTab.ActiveSelf;
    public void UpdateFont() => LocalizationHelper.UpdateLanguageFont(TabTextMesh);

    /// <summary>
    /// Setting TextFunc writes nothing by itself; the text appears with this call or the next
    /// language change. Without a TextFunc the present text stays.
    /// </summary>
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

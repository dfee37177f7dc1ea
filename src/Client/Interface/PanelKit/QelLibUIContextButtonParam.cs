/*
 * Fills a menu key made from the ButtonContext template and decides what a click on it does.
 * IniButton sets text and icon, then picks one of three ways: a countdown, a direct click, or a
 * click that first asks. In the last, ShowTooltip swaps the listener, so that the second click
 * acts.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Interface.PanelKit;

/// <summary>A key of a menu.</summary>
public sealed class QelLibUIContextButtonParam : QelLibUIParamBase
{
    public Term? ButtonText;
    public Sprite? Icon;

    /// <summary>With one, the key only counts it down and does nothing.</summary>
    public QelTimespan? Timespan;

    /// <summary>With one, the first click only asks this.</summary>
    public string? Tooltip;

    public override Template GetTemplate() => ObjectParams.Current.ButtonContext!;

    public override void IniButton(SceneObject btn, Action? additionalClickAction)
    {
        var parts = btn.Get<QelLibBtnContext>()!;
        parts.Text.Say(ButtonText);
        parts.Icon.Sprite = Icon;
        parts.Icon.SetActive(Icon is not null);
        // The countdown goes first: with a Timespan no click listener is added, even if there is a
        // Tooltip. Its callback puts the text back.
        if (Timespan is { } span) parts.SetTimer(span, () => parts.Text.Say(ButtonText));
        else if (string.IsNullOrEmpty(Tooltip)) AssignListenerOnButton(parts.Button, additionalClickAction);
        else AssignListenerOverTooltip(parts.Button, additionalClickAction);
        Paint(btn);
    }

    private void AssignListenerOnButton(Button button, Action? additionalClickAction) => button.Clicked.Add(() => Click(additionalClickAction));

    private void AssignListenerOverTooltip(Button button, Action? additionalClickAction)
    {
        if (button.Get<UITooltipTarget>() is { } target) button.Clicked.Add(() => ShowTooltip(button, target, additionalClickAction));
        else Logger.LogError("Tooltip target doesnt exist!");
    }

    private void ShowTooltip(Button button, UITooltipTarget target, Action? additionalClickAction)
    {
        // The asking listener must go before the acting one comes, or the second click would ask
        // again as well as act.
        button.Clicked.Clear();
        button.Clicked.Add(() =>
        {
            Click(additionalClickAction);
            UITooltipManager.Hide();
        });
        button.Get<Key>()?.IsArmed = true;
        UITooltipManager.ShowConfirm(Tooltip!, target, isWorld: false, UITooltipManager.Hide);
    }
}

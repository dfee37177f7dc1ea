/*
 * Fills a copy of the menu key's template and gives it one of three behaviours: a countdown, a
 * plain click, or a click that must be confirmed. For the last, the key's single listener is
 * swapped between asking and acting. The target's OnReset leads back to asking, so each closed
 * question needs a new first click.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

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
        // A timespan wins over a tooltip, and an empty tooltip counts as none. The countdown
        // overwrites the caption set above, so its end action writes that again.
        if (Timespan is { } span) parts.SetTimer(span, () => parts.Text.Say(ButtonText));
        else if (string.IsNullOrEmpty(Tooltip)) AssignListenerOnButton(parts.Button, additionalClickAction);
        else AssignListenerOverTooltip(parts.Button, additionalClickAction);
        Paint(btn);
    }

    private void AssignListenerOnButton(Button button, Action? additionalClickAction) => button.Clicked.Add(() => Click(additionalClickAction));

    private void AssignListenerOverTooltip(Button button, Action? additionalClickAction)
    {
        if (button.Get<UITooltipTarget>() is not { } target)
        {
            Logger.LogError("Tooltip target doesnt exist!");
            return;
        }
        // whatever closes the question takes the first click back
        target.OnReset = () => Await(button, isArmed: false, () => ShowTooltip(button, target, additionalClickAction));
        // Puts the first listener on the key by way of OnReset; nothing else in this branch adds
        // one.
        target.ResetTarget();
    }

    private void ShowTooltip(Button button, UITooltipTarget target, Action? additionalClickAction)
    {
        // The second listener is in place before the question opens. On the second click the
        // action runs first, then hiding the question disarms the key if it still exists.
        Await(button, isArmed: true, () =>
        {
            Click(additionalClickAction);
            UITooltipManager.Hide();
        });
        UITooltipManager.ShowConfirm(Tooltip!, target, isWorld: false, UITooltipManager.Hide);
    }

    private static void Await(Button button, bool isArmed, Action clicked)
    {
        // its menu may have gone with the question still open
        if (!button.IsAlive()) return;

        // Without this the listeners would pile up and one click would both ask and act. It also
        // drops listeners that others have added to the key.
        button.Clicked.Clear();
        button.Clicked.Add(clicked);
        button.Get<Key>()?.IsArmed = isArmed;
    }
}

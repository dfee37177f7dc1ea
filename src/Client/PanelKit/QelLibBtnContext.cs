/*
 * Holds the parts of a menu's key and runs its countdown. SetTimer only notes the span and the
 * action; the next OnFrame starts the routine, once, by clearing the flag.
 */
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.PanelKit;

/// <summary>The parts of a menu's key, which can count a time down.</summary>
public sealed class QelLibBtnContext : Component
{
    public Label Text = null!;
    public Button Button = null!;
    public Image Icon = null!;

    private bool _isInvokeTimer;
    private QelTimespan _span;

    private Action? OnTimerDone { get; set; }

    /// <summary>The time starts counting when it is seen.</summary>
    public void SetTimer(QelTimespan span, Action? onTimerDone)
    {
        (_isInvokeTimer, _span, OnTimerDone) = (true, span, onTimerDone);
        Text.Text = span.ToStringLocalizedReadable();
    }

    protected override void OnFrame()
    {
        if (_isInvokeTimer) StartRoutine(CountDown());
        _isInvokeTimer = false;
    }

    private IEnumerator<Wait?> CountDown()
    {
        // The text is set before the subtraction, so a span of 3 seconds shows 3, 2 and 1, and
        // ends after the third wait. A span of zero ends at once.
        while (_span.Milliseconds > 0)
        {
            Text.Text = _span.ToStringLocalizedReadable();
            _span -= QelTimespan.FromSeconds(1);
            yield return Wait.Seconds(1);
        }
        Button.Interactable = true;
        OnTimerDone?.Invoke();
    }
}

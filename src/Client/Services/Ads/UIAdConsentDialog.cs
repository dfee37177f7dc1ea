using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Simulation.Model;

namespace Client.Services.Ads;

/// <summary>Asks whether films may be chosen to suit the player. It can't be closed without an answer.</summary>
public sealed partial class UIAdConsentDialog : UIDialog<UIAdConsentDialog>
{
    public Button AgreeButton = null!;
    public Button DisagreeButton = null!;

    /// <summary>Says that the answer alone brings the reward for which the player has clicked.</summary>
    public Label RewardWithoutFilm = null!;

    private bool _canClose;
    private Action? _onDialogResolved, _onDialogCanceled;

    public override bool AllowBackNavigation => _canClose;

    public void Show(Action? onDialogResolved, Action? onDialogCanceled)
    {
        (_onDialogResolved, _onDialogCanceled) = (onDialogResolved, onDialogCanceled);
        // the settings only want to hear that it is over
        RewardWithoutFilm.SetActive(onDialogResolved is not null && onDialogResolved != onDialogCanceled);
        FinishAnyShow();
        if (!IsVisible) Show();
    }

    public override void Show(bool visualize = true)
    {
        _canClose = false;
        base.Show(visualize);
    }

    public override void Hide(bool visualize = true)
    {
        if (!_canClose) return;

        base.Hide(visualize);
        var canceled = _onDialogCanceled;
        _onDialogCanceled = _onDialogResolved = null;
        canceled?.Invoke();
    }

    public void OnAgreeTapped() => Answer(targeted: true);
    public void OnDisagreeTapped() => Answer(targeted: false);

    private void Answer(bool targeted)
    {
        _canClose = true;
        SandboxData.Client?.SendEvent.PlayerAdConsentUseTargeted(targeted);
        _onDialogCanceled = null;
        // A reward that fails must not leave the player before a question that is answered.
        try { _onDialogResolved?.Invoke(); }
        finally { Hide(); }
    }
}

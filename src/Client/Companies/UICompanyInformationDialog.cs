using Client.Flows;
using Client.Interface.Dialogs;
using Client.Shopping;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Companies;

/// <summary>Where the company gets its name and its logo. A company that must have a name can't leave without one.</summary>
public sealed partial class UICompanyInformationDialog : UIDialog<UICompanyInformationDialog>
{
    private const float SecondsWithoutKeys = 0.6f;

    public TextField NameInputField = null!;

    /// <summary>Says what is wrong with the name.</summary>
    public Label NameRemark = null!;

    public UICompanyLogoElement PreviewElement = null!;
    public Key CancelButton = null!;
    public Key ConfirmButton = null!;
    public CompanyConfirmTarget ConfirmTooltipTarget = null!;
    public SceneObject PendingObject = null!;

    private bool _nameIsValid;

    /// <summary>The name that the server was sent last, if the player hasn't typed since.</summary>
    private string? _asked;
    private float _secondsUntilCheck;

    /// <summary>The click that confirms also ends the typing, so the name is still with the server when it comes.</summary>
    private bool _wasClickedMeanwhile;

    private CompanyLogoData _previewLogoData = new();

    public static bool CanEscape => Player.HasGeneratedCompanyName || !Parameters.Current.RequireName;

    /// <summary>Runs once, when it closes.</summary>
    public Action? OnHideCallback { get; set; }

    /// <summary>A name, or the whole order, is with the server.</summary>
    [NotAuthored] public bool IsPending { get => PendingObject.ActiveSelf; set => PendingObject.SetActive(value); }

    /// <summary>The first name is free.</summary>
    public int NameAcceptCost => HasOwnName && Name != Player.CompanyName ? Parameters.Current.NameGeneratorRerollCostHC : 0;

    public override bool AllowBackNavigation => CanEscape;

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxEventSender Server => SandboxData.Client!.SendEvent;
    private static int ShortestName => Math.Max(1, Parameters.Current.CompanyNameMinLenght);
    private static bool HasOwnName => Player is { HasGeneratedCompanyName: true, OldPlayerCustomNameCreated: true };
    private string Name => NameInputField.Text;

    private bool IsUnchanged => Name == Player.CompanyName && Player.CompanyLogo is var own && _previewLogoData is var shown
        && (own.Background, own.BackgroundColor, own.ForegroundColor, own.Illustration)
        == (shown.Background, shown.BackgroundColor, shown.ForegroundColor, shown.Illustration);

    public override void Show(bool visualize = true)
    {
        if (IsVisible) return;

        (NameInputField.Text, NameInputField.CharacterLimit) = (HasOwnName ? Player.CompanyName : "", Parameters.Current.CompanyNameMaxLenght);
        (_nameIsValid, _wasClickedMeanwhile, _asked, _secondsUntilCheck) = (HasOwnName, false, null, 0);
        Remark(null);
        PreviewElement.SetLogoData(_previewLogoData = new(new CompanyLogoData.Serialized(Player.CompanyLogo)));
        Frame.CloseKey!.SetActive(CanEscape);
        CancelButton.SetActive(CanEscape);
        UpdateConfirmButton();
        if (!Player.OldPlayerCustomNameSeen) Server.PlayerNamingDialogSeen();
        base.Show(visualize);
    }

    public override void Hide(bool visualize = true)
    {
        if (CanEscape) base.Hide(visualize);
    }

    public override void InstantHide(bool visualize = true)
    {
        if (CanEscape) base.InstantHide(visualize);
    }

    public void OnNameEditEnd()
    {
        NameInputField.Clean();
        CheckName();
        if (Name.Length < ShortestName) Remark(Term.Of("Company/NAME_TOO_SHORT", ShortestName), isRefusal: true);
    }

    /// <summary>The server's word on a name; a no also answers an order that it has turned down.</summary>
    public void NameTestResult(bool isValid)
    {
        IsPending = false;
        // the player has typed on, and the next question is on its way
        if (_secondsUntilCheck > 0) return;

        _nameIsValid = isValid;
        if (!isValid) Remark("Company/NAME_REFUSED", isRefusal: true);
        UpdateConfirmButton();
        (var wasClicked, _wasClickedMeanwhile) = (_wasClickedMeanwhile, false);
        if (isValid && wasClicked) ConfirmTooltipTarget.OnElementTap();
    }

    public void UpdateConfirmButton()
    {
        var cost = new SandboxEventProcessor(SandboxData.Client!).GetCompanyInfoPrice(Name, _previewLogoData);
        var (isReady, canPay) = (_nameIsValid && !IsUnchanged && !IsPending, cost == 0 || Player.CouldPayNotes(cost));
        ConfirmButton.Caption.Say(Term.Of(() => LocalizedTerms.General.CONFIRM_PURCHASE_TITLE + (cost > 0 ? $" <sprite=0>{cost}" : "")));
        ConfirmButton.Tone = !isReady || !canPay ? Tone.Grey : cost > 0 ? Tone.Purple : Tone.Green;
        Action? click = IsPending ? () => _wasClickedMeanwhile = true : !isReady ? null : canPay ? Confirm : OfferNotes;
        ConfirmTooltipTarget.Set(click, asksTwice: isReady && cost > 0 && canPay);
    }

    /// <summary>The player may have got notes meanwhile.</summary>
    public void ShopHidden(UIDialog shop)
    {
        if (IsVisible) UpdateConfirmButton();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_secondsUntilCheck <= 0) return;

        _secondsUntilCheck -= Clock.UnscaledDelta;
        if (_secondsUntilCheck <= 0) CheckName();
    }

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        TurnCarouselsToPreview();
    }

    protected override void OnHideEnd(bool visualize)
    {
        (var callback, OnHideCallback) = (OnHideCallback, null);
        base.OnHideEnd(visualize);
        callback?.Invoke();
    }

    private void OnNameChanged()
    {
        if (TextField.Edited != NameInputField || Name.Trim() == _asked) return;

        (_asked, _nameIsValid, _secondsUntilCheck) = (null, false, SecondsWithoutKeys);
        Remark(null);
        UpdateConfirmButton();
    }

    /// <summary>Once for each name, whether the player stops typing or leaves the field.</summary>
    private void CheckName()
    {
        _secondsUntilCheck = 0;
        var name = Name.Trim();
        if (name == _asked && (_nameIsValid || IsPending)) return;

        // A company without a name has an empty one.
        var isLongEnough = name.Length >= ShortestName;
        _nameIsValid = isLongEnough && name == Player.CompanyName;
        Remark(null);
        if (!_nameIsValid && isLongEnough)
        {
            if (NameAcceptCost > 0 && !Player.CouldPayNotes(NameAcceptCost)) Remark(Term.Of("Company/NAME_TOO_DEAR", NameAcceptCost), isRefusal: true);
            else
            {
                Server.PlayerTestCompanyName(name);
                (_asked, IsPending) = (name, true);
            }
        }

        UpdateConfirmButton();
    }

    private void Confirm()
    {
        Server.PlayerAcceptNewCompanyInfo(Name, _previewLogoData);
        IsPending = true;
        UpdateConfirmButton();
    }

    private void OfferNotes()
    {
        UIGameShop.Current?.OnHide += ShopHidden;
        UIManager.Current?.DoMissingHardCurrency("");
    }

    private void Remark(Term? words, bool isRefusal = false)
    {
        NameRemark.Say(words ?? "").Color = isRefusal ? Palette.Of(Tone.Red) : Palette.SoftInk;
        NameInputField.Get<Image>()!.Color = isRefusal ? Palette.TooDear : Color.White;
    }
}

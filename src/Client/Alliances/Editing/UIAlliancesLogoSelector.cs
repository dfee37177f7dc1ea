/*
 * Lets a player compose a logo from four parts, with the changes going to a preview until he
 * confirms. Enabling puts the target's logo into the preview and fills the carousels, whose
 * callbacks write picked parts back to the preview. Confirming prices the parts still to be
 * bought: if they cost notes, the purchase sheet takes over, otherwise the logo goes to
 * TargetLogoElement. That target must be set before the sheet is enabled.
 */
using Engine.Running;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>Puts a logo together on four carousels. Parts that the alliance doesn't own lead on to their purchase.</summary>
public sealed partial class UIAlliancesLogoSelector : AllianceSheet
{
    private const float SecondsBetweenRolls = 0.1f;

    public UIAlliancesLogoElement PreviewLogoElement = null!;
    public LogoCarousel IllustrationColorView = null!;
    public LogoCarousel IllustrationView = null!;
    public LogoCarousel BackgroundView = null!;
    public LogoCarousel BackgroundColorView = null!;

    /// <summary>The player comes back from the prices, and finds his choice as he left it.</summary>
    [NotAuthored] public bool KeepSelections { get; set; }

    [NotAuthored] public UIAlliancesLogoElement TargetLogoElement { get; set; } = null!;

    public void RandomizeSelections()
    {
        // Ends a roll still running, so that a second click doesn't spin the carousels from two
        // routines at once.
        StopRoutines();
        StartRoutine(Roll());
    }

    protected override void OnEnabled()
    {
        // The preview and the carousels still hold the choice; loading the target here would
        // overwrite it.
        if (KeepSelections) return;

        var (logo, parts, preview) = (TargetLogoElement.LogoData, Rules.AllianceLogo, PreviewLogoElement);
        preview.SetLogoData(logo);
        IllustrationColorView.Show(parts.ForegroundColors, logo.ForegroundColor, ShowColor, preview.SetForegroundColor);
        IllustrationView.Show(parts.Illustrations, logo.Illustration, ShowIllustration, preview.SetIllustrationSprite);
        BackgroundView.Show(parts.Frames, logo.Frame, ShowFrame, preview.SetBackgroundSprite);
        BackgroundColorView.Show(parts.BackgroundColors, logo.BackgroundColor, ShowColor, preview.SetBackgroundColor);

        static void ShowColor(UILoopListItemAllianceLogo item, Parameters.AllianceLogoInfo.ColorInfo color) => item.SetColorItemData(color);
        static void ShowFrame(UILoopListItemAllianceLogo item, Parameters.AllianceLogoInfo.Frame frame) => item.SetFrameItemData(frame);
        static void ShowIllustration(UILoopListItemAllianceLogo item, Parameters.AllianceLogoInfo.Illustration illustration) =>
            item.SetIllustrationItemData(illustration);
    }

    /// <summary>
    /// The flag lasts for one opening, so that the next starts from the target's logo again.
    /// </summary>
    protected override void OnDisabled() => KeepSelections = false;

    private IEnumerator<Wait?> Roll()
    {
        foreach (var carousel in (LogoCarousel[])[IllustrationColorView, IllustrationView, BackgroundView, BackgroundColorView])
        {
            carousel.Roll();
            // Staggers the starts: the carousels set off at about 0, 0.1, 0.2 and 0.3 seconds.
            yield return Wait.Seconds(SecondsBetweenRolls);
        }
    }

    private void OnConfirm()
    {
        var logo = PreviewLogoElement.LogoData;
        if (UIAlliancesPurchaseLogoParts.GetPartsToBuy(logo).GetCostNotes() > 0)
        {
            Dialog.Show(Dialog.PurchaseLogoParts.SetData(TargetLogoElement, logo));
            return;
        }

        TargetLogoElement.SetLogoData(logo);
        // Goes back to the plain founding price, since an earlier choice with premium parts may
        // have raised it in AddToFounding.
        Panel.CreateEditView.CreationCostNotes = Rules.AllianceGeneral.CreationCostNotes;
        Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
        CloseDialog();
    }
}

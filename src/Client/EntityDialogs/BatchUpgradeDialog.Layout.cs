/*
 * Lays out the page for upgrading everything at once and stores its controls in the fields that
 * the rest of the class fills and switches. It has to run before the dialog's first Show, which
 * reaches for both pages and the back key through ShowUpgradeDetails.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.EntityDialogs;

public abstract partial class BatchUpgradeDialog<T, TLevel>
{
    /// <summary>Builds the second page, and the keys that lead there and back.</summary>
    protected void AddUpgradeAllPage(PlaqueLayout layout)
    {
        var page = layout.AddPage("upgrade all").Padded(16, 14).Hidden();
        page.ChildAlignment = Alignment.MiddleCenter;
        Part.Ground(page, "plate/tab");
        (DetailsParent, UpgradeAllParent) = (layout.Lines.Object, page.Object);
        UpgradeAllTargetInfoText = TextStyle.Sentence.WriteLines(page, alignment: Alignment.MiddleCenter).High(64);

        var stepper = Stepper.Create(page, middleWidth: 130, keySize: 54).High(100);
        // The stepper's own text gives way to the star's number, which UpdateUpgradeAllElements
        // fills.
        stepper.Value.Hidden();
        TargetLevelValueText = LevelMark.Star(stepper.Middle, 96).Centered(96, 96).Number;
        DecreaseTargetLevelButton = stepper.Back.Calling(DecreaseTargetLevel).Button;
        IncreaseTargetLevelButton = stepper.On.Calling(IncreaseTargetLevel).Button;
        AffectedCountText = TextStyle.Value.Write(page, alignment: Alignment.MiddleCenter).High(34);

        ViewUpgradeAllButton = layout.AddLeftKey("EntityDialogs/UPGRADE_ALL", "ChevronTripleUp").Calling(ShowUpgradeAll).Button;
        // Hidden at first to match the details page; UpdateUpgradeContextElements shows it with
        // the second page.
        ViewDetailsButton = layout.AddLeftKey("EntityDialogs/BACK", "ArrowLeftBold").Calling(ShowUpgradeDetails).Hidden().Button;
    }
}
